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
 * A text bubble that offers the report as a VoiceOver action. VoiceOver can't reach links inside an accessible element:
 * texts with links get a separate invisible button for the report instead.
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
