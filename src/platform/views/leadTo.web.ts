/** Only elements with a tabindex can be focused. */
export function leadTo(view: unknown) {
  const element = view as HTMLElement | null;
  if (element && element.tabIndex < 0) element.setAttribute("tabindex", "-1");
  element?.focus({ preventScroll: true });
}
