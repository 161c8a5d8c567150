import type { ReactNode } from "react";
import { Platform, View } from "react-native";
import { hasLinks, type Line } from "./lines";
import { MessageStyles } from "./MessageStyles";
import { MessageText } from "./MessageText";
import { Bubble, type RowPress } from "./Said";

interface WordsProps {
  lines: readonly Line[];
  isOwn?: boolean;
  press?: RowPress;
  children?: ReactNode;
}

/**
 * Written words on their ground, where VoiceOver finds the report among the actions. Links can only be reached while
 * the ground is no element of its own: then a button of VoiceOver's own follows the words.
 */
export function Words({ lines, isOwn, press, children }: WordsProps) {
  const spoken = Platform.OS === "ios" ? press?.spoken : undefined;
  const isWhole = spoken && !hasLinks(lines);
  return (
    <Bubble isOwn={isOwn} {...(isWhole && { accessible: true, ...spoken })}>
      <MessageText lines={lines} />
      {children}
      {spoken && !isWhole && (
        <View
          accessible
          role="button"
          aria-label={spoken.accessibilityActions?.[0]?.label}
          onAccessibilityTap={spoken.onAccessibilityAction}
          style={MessageStyles.spokenOnly}
        />
      )}
    </Bubble>
  );
}
