/** Accessible name for switches and spinners, where React Native ignores `aria-label`. */
export const spokenName = (name: string) => ({ accessible: true, accessibilityLabel: name });
