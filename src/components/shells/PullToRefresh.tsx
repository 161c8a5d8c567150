import { type RefreshControlProps, ScrollView, type ScrollViewProps, StyleSheet } from "react-native";
import { useSingleRun } from "../../core/running";
import { RefreshControl } from "../../platform/views/RefreshControl";
import { useProjectColour } from "../projectColour";
import { space } from "../spacing";

interface PullToRefreshProps extends Omit<RefreshControlProps, "refreshing" | "onRefresh"> {
  /** The indicator turns until its promise settles. */
  onReload: () => Promise<unknown>;
  /** The same reload has been started otherwise. */
  reloading?: boolean;
}

/** The `refreshControl` of any list or page that scrolls. */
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

/** A page in sections, one below the other, which a pull loads anew. */
export const ScrollPage = ({ onReload, reloading, contentContainerStyle, ...rest }: ScrollPageProps) => (
  <ScrollView
    // Reached by the tab key, so that keyboards can scroll it.
    tabIndex={0}
    keyboardShouldPersistTaps="handled"
    refreshControl={onReload && <PullToRefresh onReload={onReload} reloading={reloading} />}
    {...rest}
    contentContainerStyle={[styles.content, contentContainerStyle]}
  />
);

const styles = StyleSheet.create({ content: { flexGrow: 1, gap: space.l, padding: space.m } });
