import { useMemo } from "react";
import {
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewProps,
  type ViewStyle,
} from "react-native";
import { openLink } from "../../core/openLink";
import { useAppDispatch } from "../../core/state";
import { typography } from "../typography";
import { Blocks, type Look } from "./Blocks";
import { readHtml, truncate } from "./document";

interface HtmlRendererProps extends Omit<ViewProps, "style" | "children"> {
  html?: string | null;
  /** Despite its name the maximum number of characters. 0: no limit. */
  numberOfWords?: number;
  /** Replaces the default way of opening links. */
  onLinkPress?: (address: string) => void;
  baseFontStyle?: TextStyle;
  /** Styles by tag name: `{ p: { textAlign: "center" } }`. */
  tagsStyles?: Record<string, TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  /** CSS properties of inline styles to ignore. */
  ignoredStyles?: readonly string[];
  /** Size of a picture until its real size is known. */
  imagesInitialDimensions?: { width: number; height: number };
}

/** Renders HTML from the server with native texts and pictures. */
export function HtmlRenderer({
  html,
  numberOfWords = 0,
  onLinkPress,
  baseFontStyle,
  tagsStyles = {},
  containerStyle,
  ignoredStyles = [],
  imagesInitialDimensions,
  ...rest
}: HtmlRendererProps) {
  const dispatch = useAppDispatch();
  const nodes = useMemo(() => {
    const whole = readHtml(html ?? "");
    return numberOfWords > 0 ? truncate(whole, numberOfWords) : whole;
  }, [html, numberOfWords]);
  const look: Look = {
    tagsStyles,
    ignoredStyles,
    imagesInitialDimensions,
    openLink: onLinkPress ?? ((address) => dispatch(openLink(address))),
  };
  const letters = { ...StyleSheet.flatten(typography.body), ...baseFontStyle };
  // Adapt the line height to the font size, or lines would overlap or be too far apart.
  if (baseFontStyle?.fontSize && !baseFontStyle.lineHeight) {
    letters.lineHeight = Math.round(baseFontStyle.fontSize * 1.5);
  }
  return (
    <View {...rest} style={containerStyle}>
      <Blocks nodes={nodes} letters={letters} look={look} />
    </View>
  );
}
