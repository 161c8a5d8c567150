import { cloneElement, isValidElement, type ReactNode } from "react";
import type { Template } from "./wording";

type PlainValue = string | number | null | undefined;

/**
 * Replaces the `{name}` placeholders of a text. With plain values it returns a string; with a React element among them,
 * an array to render inside one `<Text>`. Missing values leave an empty place.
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
  // `split` with a capture group returns the placeholder names at odd indexes.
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
