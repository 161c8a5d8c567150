import type { NavigationProp, ParamListBase } from "@react-navigation/native";
import type { IconName } from "../../components";
import type { ImageKey } from "../../components/Images";
import type { HeaderKey } from "../../core/navigation";

type Glyph = IconName<"awesome">;
export type HeaderNavigation = Pick<NavigationProp<ParamListBase>, "goBack" | "dispatch">;

/** A button in a header. Without `press` it does nothing; without a glyph or picture it only reserves its space. */
export interface Control {
  /** Accessibility label. */
  label: string;
  glyph?: Glyph;
  /** Second icon in the same button. */
  glyphBeside?: Glyph;
  picture?: ImageKey;
  size?: number;
  press?: (navigation: HeaderNavigation) => void;
  /** Shows the badge of unread notifications; this number is the fallback until they are loaded. */
  unread?: number;
}

/** A header as data, rendered by `ScreenHeader`. */
export interface Header {
  title?: string;
  /** Overrides the project's colour. */
  colour?: string;
  /** Fallback for projects without a colour. */
  colourless?: string;
  left: Control[];
  right?: Control[];
  /** Height of an empty bar in place of the header. */
  bar?: number;
}

/** What headers read of a route's parameters: those from `useHeader`, and some of callers. Values are unchecked. */
export type HeaderParams = Partial<
  Record<HeaderKey | "count" | "surveyTitle" | "route" | "canUpdate", unknown>
>;
export type HeaderBuilder = (params: HeaderParams) => Header;

/**
 * Wraps a callback from the route parameters. Does nothing if it isn't a function, and doesn't pass on the press event.
 */
export const handler = (value: unknown, ...details: unknown[]) =>
  typeof value === "function" ? () => void value(...details) : undefined;

export const text = (value: unknown) => (typeof value === "string" ? value : "");
