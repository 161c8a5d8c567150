/*
 * Wraps a scrollable child and calls `onRefresh` when the wheel turns up at its top; a ring lies
 * over it while `refreshing`.
 */
import { type ComponentRef, useRef } from "react";
import { ActivityIndicator, type RefreshControlProps, StyleSheet, View } from "react-native";

const turnedBack = -100;

/** Pull to refresh for browsers: scrolling the wheel beyond the top. */
export function RefreshControl({ refreshing, onRefresh, tintColor, style, children }: RefreshControlProps) {
  const frame = useRef<ComponentRef<typeof View>>(null);
  const onWheel = ({ deltaY }: { deltaY: number }) => {
    const page = (frame.current as unknown as HTMLElement | null)?.firstElementChild;
    // A single event must reach the threshold, since they aren't summed: -120 refreshes, -40
    // doesn't. While refreshing, further turns are ignored.
    if (page?.scrollTop === 0 && deltaY <= turnedBack && !refreshing) onRefresh?.();
  };
  return (
    <View ref={frame} style={style} {...{ onWheel }}>
      {children}
      {refreshing && <ActivityIndicator aria-hidden color={tintColor} style={styles.ring} />}
    </View>
  );
}

const styles = StyleSheet.create({
  ring: { position: "absolute", top: 16, left: 0, right: 0 },
});
