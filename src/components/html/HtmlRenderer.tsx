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
  /** Despite its name the number of characters of text to keep; 0 keeps all. */
  numberOfWords?: number;
  /** Takes the place of opening the link with the phone. */
  onLinkPress?: (address: string) => void;
  baseFontStyle?: TextStyle;
  /** Styles by the name of the element: `{ p: { textAlign: "center" } }`. */
  tagsStyles?: Record<string, TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  /** Names of styles, as written in the HTML, that don't count. */
  ignoredStyles?: readonly string[];
  /** How much room a picture takes until its size is known. */
  imagesInitialDimensions?: { width: number; height: number };
}

/** Shows HTML from the server as the phone's own texts and pictures. */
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
  // A line height made for other letters would cut them or tear them apart.
  if (baseFontStyle?.fontSize && !baseFontStyle.lineHeight) {
    letters.lineHeight = Math.round(baseFontStyle.fontSize * 1.5);
  }
  return (
    <View {...rest} style={containerStyle}>
      <Blocks nodes={nodes} letters={letters} look={look} />
    </View>
  );
}
