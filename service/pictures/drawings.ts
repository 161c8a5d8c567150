/*
 * Builds pictures as functions from a point to a colour, with no pixels or state of their own. A
 * salted hash of the name picks colours and positions when a picture is created. The returned
 * function then lays ellipses over a background, blending each by its coverage at the point.
 * Points run from 0 to 1 with y pointing down, so a shape's proportions depend on the size it is
 * rendered at.
 */
import { createHash } from "node:crypto";
import type { Colour, Drawing } from "./png.ts";

/** Generated pictures. Colours and shapes depend on a name only, so that they are stable. */

/** From 0 to 1. */
const hash = (name: string, salt: number) =>
  createHash("sha1").update(`${salt} ${name}`).digest().readUInt32BE() / 2 ** 32;

/**
 * The hash stays below 1, so the index stays inside a list that is not empty. With five choices,
 * 0.5 gives index 2. Changing a list's length or order changes the pictures of existing names.
 */
const choose = <Choice>(choices: readonly Choice[], name: string, salt: number) =>
  choices[Math.floor(hash(name, salt) * choices.length)] as Choice;

/**
 * A share of 0 gives `one` and 1 gives `other`. Results may be fractions.
 */
export const mix = (one: Colour, other: Colour, share: number): Colour => [
  one[0] + (other[0] - one[0]) * share,
  one[1] + (other[1] - one[1]) * share,
  one[2] + (other[2] - one[2]) * share,
];

/** 1 inside the ellipse, 0 outside, with an anti-aliased edge. */
export const ellipse = (x: number, y: number, [cx, cy, rx, ry]: [number, number, number, number]) =>
  Math.min(1, Math.max(0, (1 - Math.hypot((x - cx) / rx, (y - cy) / ry)) * 40));

const BACKGROUNDS: Colour[] = [
  [246, 196, 120],
  [143, 193, 238],
  [169, 216, 184],
  [236, 170, 170],
  [196, 178, 230],
];
const SKINS: Colour[] = [
  [244, 208, 177],
  [224, 172, 125],
  [176, 120, 80],
  [112, 72, 48],
];
const HAIR: Colour[] = [
  [48, 34, 28],
  [110, 66, 34],
  [206, 160, 84],
  [150, 62, 34],
  [90, 90, 98],
];
const CLOTHES: Colour[] = [
  [31, 95, 168],
  [46, 125, 79],
  [176, 58, 72],
  [70, 62, 110],
  [230, 130, 50],
];
const INK: Colour = [40, 32, 36];

export function portrait(name: string): Drawing {
  const skin = choose(SKINS, name, 2);
  const hair = choose(HAIR, name, 3);
  // The salt differs from those of the colours, so that hair length does not follow from hair
  // colour.
  const longHair = hash(name, 11) > 0.5;
  // From back to front: a later layer covers an earlier one. The hair comes first so that the face
  // hides its middle, and a second, flat ellipse of hair then covers the forehead.
  const layers: [colour: Colour, shape: [number, number, number, number]][] = [
    [hair, longHair ? [0.5, 0.5, 0.29, 0.36] : [0.5, 0.36, 0.24, 0.24]],
    [choose(CLOTHES, name, 4), [0.5, 1.05, 0.4, 0.33]],
    [skin, [0.5, 0.7, 0.08, 0.14]],
    [skin, [0.5, 0.46, 0.2, 0.25]],
    [hair, [0.5, 0.25, 0.2, 0.09]],
    [INK, [0.42, 0.45, 0.022, 0.028]],
    [INK, [0.58, 0.45, 0.022, 0.028]],
    [mix(skin, [170, 40, 50], 0.6), [0.5, 0.58, 0.07, 0.022]],
  ];
  const background = choose(BACKGROUNDS, name, 1);
  return (x, y) =>
    layers.reduce((below, [colour, shape]) => mix(below, colour, ellipse(x, y, shape)), background);
}

/** Placeholder for people without a picture. */
export const silhouette: Drawing = (x, y) =>
  [ellipse(x, y, [0.5, 0.4, 0.17, 0.2]), ellipse(x, y, [0.5, 1, 0.34, 0.34])].reduce(
    (below, inside) => mix(below, [140, 158, 174], inside),
    [221, 229, 236] as Colour,
  );

export function landscape(name: string): Drawing {
  const sky = choose(BACKGROUNDS, name, 1);
  const near = choose(CLOTHES, name, 2);
  const [sunX, phase] = [0.2 + hash(name, 3) * 0.6, hash(name, 5) * 6];
  // The height of a hill's edge. Layer 0 swings around 0.5, layer 1 around 0.64 and layer 2 around
  // 0.78, each by 0.07.
  const hill = (x: number, layer: number) =>
    0.5 + layer * 0.14 + Math.sin(x * (5 + layer) + phase + layer * 2) * 0.07;
  return (x, y) => {
    // The front hill is tested first, because a point below its edge is also below the edges of
    // those behind. The share of sky grows with distance: 0, 0.3, then 0.6.
    for (const layer of [2, 1, 0]) {
      if (y > hill(x, layer)) return mix(near, sky, 0.6 - layer * 0.3);
    }
    // The sky fades from its full colour at the top towards white further down, and the sun is
    // blended over it.
    return mix(mix([255, 255, 255], sky, 1 - y), [255, 244, 190], ellipse(x, y, [sunX, 0.25, 0.09, 0.13]));
  };
}

const WHITE: Colour = [255, 255, 255];

/** A logo with two hills and a sun on white, for a picture twice as wide as high. */
export function partnerLogo(name: string): Drawing {
  const ink = choose(CLOTHES, name, 1);
  const layers: [colour: Colour, shape: [number, number, number, number]][] = [
    [choose(BACKGROUNDS, name, 2), [0.5, 0.5, 0.2, 0.4]],
    [WHITE, [0.57, 0.36, 0.045, 0.09]],
    [mix(ink, WHITE, 0.35), [0.6, 0.86, 0.13, 0.32]],
    [ink, [0.43, 0.92, 0.14, 0.42]],
  ];
  return (x, y) => {
    // The same ellipse as the first layer. It clips the hills, which reach beyond the disc, back
    // to white.
    const inside = ellipse(x, y, [0.5, 0.5, 0.2, 0.4]);
    const picture = layers.reduce(
      (under, [colour, shape]) => mix(under, colour, ellipse(x, y, shape)),
      WHITE,
    );
    return mix(WHITE, picture, inside);
  };
}
