/** Margins, paddings and gaps, in points. */
export const space = { xs: 4, s: 8, m: 16, l: 24, xl: 32, xxl: 48 } as const;

/** Corner radii. `pill` rounds the ends completely. */
export const radius = { s: 5, m: 10, l: 16, pill: 999 } as const;

export const fontSize = { xs: 12, s: 14, m: 16, l: 18, xl: 22, xxl: 28 } as const;

/** Minimum size of touch targets. */
export const touchSize = 44;
