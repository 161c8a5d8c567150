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
const spaces = /^(margin|padding|border)(Top|Bottom|Left|Right|Start|End|Horizontal|Vertical)?(?:Width)?$/;
const sizes = /^((min|max)?(width|height)|flex(Grow|Shrink|Basis)?|aspectRatio)$/i;
const offsets = /^(top|bottom|left|right|start|end|inset)$/;
const gaps = /^(row|column)?gap$/i;

export const capitalised = (word: string) => word.charAt(0).toUpperCase() + word.slice(1);

function constant(prefix: string, word: unknown): number {
  const name = String(word).replace("nowrap", "no-wrap").replaceAll("-", "_").toUpperCase();
  const value = Reflect.get(Yoga, `${prefix}_${name}`);
  if (value === undefined) throw new Error(`Yoga knows no ${prefix} "${word}"`);
  return value;
}

/** Props that aren't about layout are ignored. */
export function applyStyle(box: Node, name: string, value: unknown): void {
  const set = (what: string, ...given: unknown[]) =>
    Reflect.get(box, `set${capitalised(what)}`).apply(box, given);
  const [, space, edge = "all"] = spaces.exec(name) ?? [];
  const prefix = worded[name];
  if (value === "auto" && space !== "margin") return;
  if (space) set(space, constant("EDGE", edge), value);
  else if (prefix) set(name === "position" ? "positionType" : name, constant(prefix, value));
  else if (sizes.test(name)) set(name, value);
  else if (offsets.test(name)) set("position", constant("EDGE", name === "inset" ? "all" : name), value);
  else if (gaps.test(name)) set("gap", constant("GUTTER", name.slice(0, -3) || "all"), value);
}
