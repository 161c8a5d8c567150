/** What a screen reader calls a switch or a turning ring: phones don't know these by their `aria-label`. */
export const spokenName = (name: string) => ({ accessible: true, accessibilityLabel: name });
