/** The web address of an event's registration; nothing for what is none. Some projects leave out the scheme. */
export function registrationAddress(link: string | null | undefined): string | undefined {
  const address = link?.trim();
  if (!address) return undefined;
  if (/^https?:\/\//i.test(address)) return address;
  return /^[a-z][a-z\d+.-]*:(?!\d)/i.test(address) ? undefined : `https://${address.replace(/^\/+/, "")}`;
}
