/** The characters that appear in all pictures. */
import { emoji } from "./emoji.ts";
import { at, circle, ink, round, shape } from "./pen.ts";

/**
 * Neck colours, paired with the tone in the head's name: fair goes with "medium-light" and brown
 * with "medium-dark". A mismatch would show as a neck unlike the face.
 */
const skin = { light: "#e5af93", fair: "#d19479", medium: "#ab6a55", brown: "#75443e", dark: "#3d2123" };

/**
 * Both `bust` and `portrait` read this table, so a change here alters a character wherever it
 * appears.
 */
const cast = {
  amina: { head: "girl-medium-dark", neck: skin.brown, shirt: ink.orange },
  rhys: { head: "boy-light", neck: skin.light, shirt: ink.teal },
  carys: { head: "woman-red-hair-light", neck: skin.light, shirt: ink.violet },
  dev: { head: "boy-medium", neck: skin.medium, shirt: ink.coral },
  seren: { head: "girl-medium-light", neck: skin.fair, shirt: ink.turquoise },
  joy: { head: "woman-dark", neck: skin.dark, shirt: ink.sun },
  tomos: { head: "man-beard-medium-light", neck: skin.fair, shirt: ink.navy },
  grace: { head: "woman-medium-dark", neck: skin.brown, shirt: ink.teal },
  idris: { head: "man-medium-dark", neck: skin.brown, shirt: ink.leaf },
  gwen: { head: "woman-white-hair-light", neck: skin.light, shirt: ink.coral },
} as const;

export type Name = keyof typeof cast;

/** Head and shoulders. The origin is the centre of the head, which is 32 wide; the body ends 44 below. */
export function bust(name: Name, shirt: string = cast[name].shirt) {
  // The shirt isn't read here, since the parameter already falls back to the one in `cast`.
  const { head, neck } = cast[name];
  // Painted from back to front: the neck covers the collar, and the head covers the top of the
  // neck.
  return [
    shape("M-23 44V32c0-9 7-16 16-16H7c9 0 16 7 16 16v12z", shirt),
    shape("M-7 21c1 5 4 7.5 7 7.5s6-2.5 7-7.5l-2-9H-5z", neck),
    emoji(head, 32),
  ].join("");
}

/** A face in a disc of radius `r`, like an avatar. */
export function portrait(name: Name, r: number, ground: string) {
  const { head, neck, shirt } = cast[name];
  // Drawn for a radius of 24 and then scaled, so r = 48 doubles it. The shirt ends at ±17.9, 16,
  // which is about 24 from the centre; its lower arc thus follows the rim of the disc and needs no
  // clipping.
  return at(
    0,
    0,
    { scale: r / 24 },
    circle(0, 0, 24, ground),
    shape("M-17.9 16C-16 12.5-12 11-7 11H7c5 0 9 1.5 10.9 5a24 24 0 0 1-35.8 0z", shirt),
    shape("M-6 11c1 4 3.5 6 6 6s5-2 6-6l-2-4h-8z", neck),
    at(0, -3.5, {}, emoji(head, 29)),
  );
}

/** Placeholder for an unknown person. */
export function stranger(r: number, ground: string, colour: string) {
  // 0.6 and 0.8 fit together because 0.36 + 0.64 = 1: the shoulder ends lie on the rim, at ±64, 48
  // for r = 80, and the closing arc follows it.
  const low = round(0.6 * r);
  const side = round(0.8 * r);
  return (
    circle(0, 0, r, ground) +
    circle(0, -0.22 * r, 0.32 * r, colour) +
    shape(
      `M${-side} ${low}C${-round(0.62 * r)} ${round(0.2 * r)} ${round(0.62 * r)} ${round(0.2 * r)} ${side} ${low}A${r} ${r} 0 0 1 ${-side} ${low}z`,
      colour,
    )
  );
}
