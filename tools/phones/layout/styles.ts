// Passes React Native's styles on to Yoga.
import Yoga, { type Node } from "yoga-layout";

/** Styles whose values are words, with the prefix of Yoga's constants for them. */
const worded: Record<string, string> = {
  alignContent: "ALIGN",
  alignItems: "ALIGN",
  alignSelf: "ALIGN",
  display: "DISPLAY",
  flexDirection: "FLEX_DIRECTION",
  flexWrap: "WRAP",
  justifyContent: "JUSTIFY",
  overflow: "OVERFLOW",
  position: "POSITION_TYPE",
};
/**
 * Group 1 names the setter and group 2 the edge, so `borderTopWidth` gives `border` and `Top`;
 * without a second group the caller falls back to all edges.
 */
const spaces = /^(margin|padding|border)(Top|Bottom|Left|Right|Start|End|Horizontal|Vertical)?(?:Width)?$/;
/**
 * The `i` flag lets the capital in `minWidth` match. The whole name then becomes the method, here
 * `setMinWidth`.
 */
const sizes = /^((min|max)?(width|height)|flex(Grow|Shrink|Basis)?|aspectRatio)$/i;
const offsets = /^(top|bottom|left|right|start|end|inset)$/;
const gaps = /^(row|column)?gap$/i;

export const capitalised = (word: string) => word.charAt(0).toUpperCase() + word.slice(1);

/**
 * Builds the constant's name from prefix and word: `ALIGN` with `flex-start` becomes
 * `ALIGN_FLEX_START`, and `nowrap` needs its own hyphen to become `WRAP_NO_WRAP`. An unknown word
 * throws, so a misspelt style stops the layout instead of passing unnoticed.
 */
function constant(prefix: string, word: unknown): number {
  const name = String(word).replace("nowrap", "no-wrap").replaceAll("-", "_").toUpperCase();
  const value = Reflect.get(Yoga, `${prefix}_${name}`);
  if (value === undefined) throw new Error(`Yoga knows no ${prefix} "${word}"`);
  return value;
}

type Setter = (box: Node, value: unknown) => void;

/** Calls Yoga's `set…` method with these arguments before the value. */
function setter(what: string, ...first: number[]): Setter {
  const method = `set${capitalised(what)}`;
  return (box, value) => Reflect.get(box, method).call(box, ...first, value);
}

/** Null for props that aren't about layout. */
function setterFor(name: string): Setter | null {
  const [, space, edge = "all"] = spaces.exec(name) ?? [];
  if (space) return setter(space, constant("EDGE", edge));
  if (sizes.test(name)) return setter(name);
  if (offsets.test(name)) return setter("position", constant("EDGE", name === "inset" ? "all" : name));
  // Cutting off the last three letters turns `rowGap` into `row` and plain `gap` into an empty
  // string, which stands for both gutters.
  if (gaps.test(name)) return setter("gap", constant("GUTTER", name.slice(0, -3) || "all"));
  const prefix = worded[name];
  if (!prefix) return null;
  // `setPosition` already takes the offsets such as `top`, so the word for `position` goes to
  // `setPositionType`.
  const set = setter(name === "position" ? "positionType" : name);
  return (box, word) => set(box, constant(prefix, word));
}

/**
 * Null is stored too, so `applyStyle` asks `has` and runs the patterns once per name, even for
 * props without a setter.
 */
const setters = new Map<string, Setter | null>();

export function applyStyle(box: Node, name: string, value: unknown): void {
  // For names other than margins, "auto" leaves the box as it is.
  if (value === "auto" && !name.startsWith("margin")) return;
  if (!setters.has(name)) setters.set(name, setterFor(name));
  setters.get(name)?.(box, value);
}
