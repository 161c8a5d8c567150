/**
 * Helpers that return SVG text. They use only features supported by react-native-svg on all phones: no style sheets,
 * masks or filters.
 */

export const ink = {
  orange: "#F39200",
  apricot: "#FBC26B",
  cream: "#FFF1DC",
  turquoise: "#0FD2D9",
  teal: "#0B8F96",
  mist: "#DDF6F7",
  navy: "#054B6C",
  slate: "#434F55",
  grey: "#B8C2C8",
  pale: "#E8EEF1",
  lilac: "#9EA6D1",
  violet: "#6A5FB8",
  lavender: "#ECEBF8",
  leaf: "#6BD790",
  green: "#45A834",
  mint: "#E2F7E9",
  sun: "#F8D34A",
  coral: "#F2705A",
  blush: "#FDE4DF",
  white: "#fff",
} as const;

export const circle = (x: number, y: number, r: number, fill: string) =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="${fill}"/>`;

export const oval = (x: number, y: number, rx: number, ry: number, fill: string) =>
  `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="${fill}"/>`;

/**
 * `x` and `y` are the top left corner, unlike the centre used by `circle` and `oval`. SVG takes
 * the missing ry from rx, so corners are evenly round.
 */
export const box = (x: number, y: number, width: number, height: number, corner: number, fill: string) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${corner}" fill="${fill}"/>`;

export const shape = (d: string, fill: string) => `<path d="${d}" fill="${fill}"/>`;

/** A stroke with round ends; `dashes` as in SVG ("1 8" gives dots). */
export const line = (d: string, colour: string, width: number, dashes?: string) =>
  `<path d="${d}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"${dashes ? ` stroke-dasharray="${dashes}"` : ""}/>`;

/**
 * The opacity applies to the group as a whole, so overlapping parts don't add up to a stronger
 * tint.
 */
export const faint = (opacity: number, ...inner: string[]) => `<g opacity="${opacity}">${inner.join("")}</g>`;

type Place = { scale?: number; turn?: number; mirror?: boolean };

/** Moves a drawing from the origin to `x`, `y`. */
export function at(x: number, y: number, { scale = 1, turn = 0, mirror = false }: Place, ...inner: string[]) {
  // SVG applies this list from right to left: first scale, then rotate, then translate. Scaling
  // and turning therefore happen around the drawing's own origin, and `x` and `y` stay in the
  // units of the parent.
  const steps = [`translate(${round(x)} ${round(y)})`];
  if (turn) steps.push(`rotate(${turn})`);
  // A negative horizontal factor flips the drawing left to right, so `mirror` needs this step even
  // at scale 1, where it gives scale(-1 1).
  if (scale !== 1 || mirror) steps.push(`scale(${mirror ? -round(scale) : round(scale)} ${round(scale)})`);
  return `<g transform="${steps.join(" ")}">${inner.join("")}</g>`;
}

export function picture(width: number, height: number, ...inner: string[]) {
  // The viewBox equals the size, so one drawing unit is one pixel at natural size.
  const size = `width="${width}" height="${height}" viewBox="0 0 ${width} ${height}"`;
  return `<svg xmlns="http://www.w3.org/2000/svg" ${size}>${inner.join("")}</svg>\n`;
}

/**
 * Number drops trailing zeros. Scales lose precision here: 23 / 24 becomes 0.96. `at` uses this
 * constant, so a call to `at` further up in this module's top level would throw.
 */
export const round = (value: number, digits = 2) => Number(value.toFixed(digits));
