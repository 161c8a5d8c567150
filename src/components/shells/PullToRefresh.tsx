import { type RefreshControlProps, ScrollView, type ScrollViewProps, StyleSheet } from "react-native";
import { useSingleRun } from "../../core/running";
import { RefreshControl } from "../../platform/views/RefreshControl";
import { useProjectColour } from "../projectColour";
import { space } from "../spacing";

interface PullToRefreshProps extends Omit<RefreshControlProps, "refreshing" | "onRefresh"> {
  /** The indicator is shown until the promise settles. */
  onReload: () => Promise<unknown>;
  /** Shows the indicator for a reload that was started elsewhere. */
  reloading?: boolean;
}

/** For the `refreshControl` property of lists and scroll views. */
export function PullToRefresh({ onReload, reloading = false, ...rest }: PullToRefreshProps) {
  const color = useProjectColour();
  const [reload, running] = useSingleRun(onReload);
  return (
    <RefreshControl
      {...rest}
      refreshing={running || reloading}
      onRefresh={() => reload()}
      colors={[color]}
      tintColor={color}
    />
  );
}

interface ScrollPageProps
  extends ScrollViewProps,
    Partial<Pick<PullToRefreshProps, "onReload" | "reloading">> {}

/** A scrolling page with pull to refresh. */
export const ScrollPage = ({ onReload, reloading, contentContainerStyle, ...rest }: ScrollPageProps) => (
  <ScrollView
    // Focusable, so that it can be scrolled by keyboard.
    tabIndex={0}
    keyboardShouldPersistTaps="handled"
    refreshControl={onReload && <PullToRefresh onReload={onReload} reloading={reloading} />}
    {...rest}
    contentContainerStyle={[styles.content, contentContainerStyle]}
  />
);

const styles = StyleSheet.create({ content: { flexGrow: 1, gap: space.l, padding: space.m } });
