/** Only a text that is in the way of the keyboard can be focused. */
export function leadTo(text: unknown) {
  const element = text as HTMLElement | null;
  element?.setAttribute("tabindex", "-1");
  element?.focus({ preventScroll: true });
}
