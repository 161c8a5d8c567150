import type { NavigationProp, ParamListBase } from "@react-navigation/native";
import type { IconName } from "../../components";
import type { ImageKey } from "../../components/Images";

type Glyph = IconName<"awesome">;
export type HeaderNavigation = Pick<NavigationProp<ParamListBase>, "goBack" | "dispatch">;

/**
 * Something to press in a header. Without `press` it stays in its place and does nothing; without a face it keeps
 * that place free.
 */
export interface Control {
  /** What a screen reader says. */
  label: string;
  glyph?: Glyph;
  /** A second one beside it. */
  glyphBeside?: Glyph;
  picture?: ImageKey;
  size?: number;
  press?: (navigation: HeaderNavigation) => void;
  /** Draws the unread notifications over it; this number counts until they are loaded. */
  unread?: number;
}

/** What a header shows, as data: one component draws them all. */
export interface Header {
  title?: string;
  /** In place of the project's colour. */
  colour?: string;
  /** For projects without a colour. */
  colourless?: string;
  left: Control[];
  right?: Control[];
  /** A bar of this height without anything on it. */
  bar?: number;
}

/** What screens and openers put into a route's parameters. Nothing about them is certain. */
export type HeaderParams = Record<string, unknown>;
export type HeaderBuilder = (params: HeaderParams) => Header;

/** Calls what a screen handed over, never with the press itself; nothing where there is no function. */
export const handler = (value: unknown, ...details: unknown[]) =>
  typeof value === "function" ? () => void value(...details) : undefined;

export const text = (value: unknown) => (typeof value === "string" ? value : "");
