/**
 * Turns a fraction into a whole percentage from 0 to 100, with NaN as 0, and into progress bar
 * properties.
 */
export const percentOf = (progress: number) => Math.round(Math.min(1, Math.max(0, progress || 0)) * 100);

export const spokenProgress = (percent: number, label: string) =>
  ({
    accessible: true,
    role: "progressbar",
    "aria-label": label,
    "aria-valuemin": 0,
    "aria-valuemax": 100,
    "aria-valuenow": percent,
  }) as const;
