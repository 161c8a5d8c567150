import { cloneElement, isValidElement, type ReactNode } from "react";
import type { Template } from "./wording";

type PlainValue = string | number | null | undefined;

/**
 * Fills the `{name}` placeholders of a text. Plain values give a text; a styled value (any element)
 * gives the pieces in order, to be put inside one `<Text>`. A value that is not known yet leaves a gap.
 */
export function formatString<Name extends string>(
  template: Template<Name>,
  values: { readonly [Key in Name]: PlainValue },
): string;
export function formatString<Name extends string>(
  template: Template<Name>,
  values: { readonly [Key in Name]: ReactNode },
): ReactNode;
export function formatString(template: string, values: { readonly [name: string]: ReactNode }) {
  // Splitting by a pattern with a group puts the placeholders' names at the odd places.
  const pieces = template
    .split(/\{(\w+)\}/)
    .map((piece, place) => (place % 2 ? withKey(values[piece], piece) : piece));
  return pieces.every(isPlain) ? pieces.join("") : pieces;
}

const withKey = (value: ReactNode, key: string) =>
  isValidElement(value) ? cloneElement(value, { key }) : value;

function isPlain(piece: ReactNode): piece is PlainValue {
  return piece == null || typeof piece === "string" || typeof piece === "number";
}
