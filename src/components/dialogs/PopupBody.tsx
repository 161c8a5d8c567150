import type { ComponentRef, ReactNode, Ref } from "react";
import { ScrollView, type ScrollViewProps, StyleSheet, View } from "react-native";
import Colors from "../Colors";
import { space } from "../spacing";

export interface PopupBodyProps extends Pick<ScrollViewProps, "style" | "contentContainerStyle"> {
  /** Always visible below the scrolling content. Usually the main button. */
  footer?: ReactNode;
  /** Identifies the current page, so that each page starts scrolled to the top. */
  page?: string;
  scroll?: Ref<ComponentRef<typeof ScrollView>>;
  children: ReactNode;
}

export const PopupBody = ({
  footer,
  page,
  scroll,
  style,
  contentContainerStyle,
  children,
}: PopupBodyProps) => (
  <>
    <ScrollView
      key={page}
      ref={scroll}
      // Focusable, so that it can be scrolled by keyboard.
      tabIndex={0}
      style={[styles.scroll, style]}
      contentContainerStyle={[styles.content, contentContainerStyle]}
      keyboardShouldPersistTaps="handled"
    >
      {children}
    </ScrollView>
    {footer && <View style={styles.footer}>{footer}</View>}
  </>
);

const styles = StyleSheet.create({
  scroll: { flexGrow: 0 },
  content: { gap: space.m, padding: space.l },
  footer: {
    gap: space.s,
    paddingHorizontal: space.l,
    paddingVertical: space.m,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: Colors.CHANNEL_SEPARATOR_COLOR,
  },
});
