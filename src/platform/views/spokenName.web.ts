export const spokenName = (name: string) => ({ "aria-label": name });
