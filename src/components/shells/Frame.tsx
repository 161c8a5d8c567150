/*
 * Wraps content in a safe area and lays the spinner over it while `busy` is true. The spinner is a
 * later sibling of the safe area, not its child, so it also covers the insets.
 */
import { HeaderShownContext } from "@react-navigation/elements";
import { type ReactNode, useContext } from "react";
import { StyleSheet, type ViewStyle } from "react-native";
import { type Edge, SafeAreaView, type SafeAreaViewProps } from "react-native-safe-area-context";
import { Spinner } from "./Spinner";

export interface ShellProps extends Omit<SafeAreaViewProps, "children" | "role"> {
  children?: ReactNode;
}

const wholeScreen: Edge[] = ["top", "right", "bottom", "left"];
/**
 * No top edge: the navigation header already takes up that inset, and adding it again would leave
 * a gap.
 */
const belowHeader: Edge[] = ["right", "bottom", "left"];

/** Base of `Container` and `Form`: safe area and spinner. */
export function Frame({
  ground,
  busy,
  style,
  children,
  ...rest
}: ShellProps & { ground: string; busy: boolean }) {
  const hasHeader = useContext(HeaderShownContext);
  const whole: ViewStyle = { backgroundColor: ground };
  // `edges` comes before the spread, so a caller can override it. A passed `style` replaces the
  // default entirely, including `flex` and the ground colour.
  return (
    <>
      <SafeAreaView
        edges={hasHeader ? belowHeader : wholeScreen}
        {...rest}
        style={style ?? [styles.whole, whole]}
      >
        {children}
      </SafeAreaView>
      <Spinner animating={busy} />
    </>
  );
}

const styles = StyleSheet.create({ whole: { flex: 1 } });
