// A browser always runs the newest version.
export const appVersion: string | null = null;
