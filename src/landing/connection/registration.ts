/**
 * The address of an event's registration page. Undefined if it is invalid. Adds the scheme, which some projects leave
 * out.
 */
export function registrationAddress(link: string | null | undefined): string | undefined {
  const address = link?.trim();
  if (!address) return undefined;
  if (/^https?:\/\//i.test(address)) return address;
  return /^[a-z][a-z\d+.-]*:(?!\d)/i.test(address) ? undefined : `https://${address.replace(/^\/+/, "")}`;
}
