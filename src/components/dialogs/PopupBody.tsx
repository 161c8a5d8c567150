import type { ComponentRef, ReactNode, Ref } from "react";
import { ScrollView, type ScrollViewProps, StyleSheet, View } from "react-native";
import Colors from "../Colors";
import { space } from "../spacing";

export interface PopupBodyProps extends Pick<ScrollViewProps, "style" | "contentContainerStyle"> {
  /** Stays in sight while the content scrolls: as a rule the main button. */
  footer?: ReactNode;
  /** What the content is now, where it changes while the pop-up is open: each page begins at its top. */
  page?: string;
  scroll?: Ref<ComponentRef<typeof ScrollView>>;
  children: ReactNode;
}

/** What a pop-up is about, and below it what can be done. */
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
      // Reached by the tab key, so that keyboards can scroll it.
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
