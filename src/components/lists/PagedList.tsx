import type { ReactElement, Ref } from "react";
import { FlatList, type FlatListProps, StyleSheet } from "react-native";
import type { ListView } from "../../core/lists";
import { PullToRefresh } from "../shells/PullToRefresh";
import { PaginationSpinner } from "../shells/Spinner";
import { NoRows } from "./NoRows";
import { RetryLine } from "./RetryLine";
import { useNearEnd } from "./useNearEnd";

interface PagedListProps<Row>
  extends Omit<FlatListProps<Row>, "data" | "onEndReached" | "ListFooterComponent"> {
  ref?: Ref<FlatList<Row>>;
  /** From `useList`. */
  list: ListView<Row>;
  emptyTitle?: string;
  emptyText?: string;
  /** For pull to refresh, if it reloads more than the list. */
  onReload?: () => Promise<unknown>;
  ListFooterComponent?: ReactElement;
}

/** A list with infinite scroll. Also shows the loading, empty, offline and failed states. */
export function PagedList<Row>({
  list,
  emptyTitle,
  emptyText,
  onReload = list.reload,
  onEndReachedThreshold,
  ListFooterComponent,
  contentContainerStyle,
  ...rest
}: PagedListProps<Row>) {
  const { rows, load, failure, more, reload, next } = list;
  const nextFailed = failure?.isFirstPage === false;
  const { padding, paddingHorizontal = padding } = StyleSheet.flatten(contentContainerStyle) ?? {};
  const handlers = useNearEnd(
    rows.length,
    onEndReachedThreshold ?? 0.2,
    // No automatic retry after a failure: the user presses the retry button.
    () => void (more && !load && !nextFailed && next()),
    rest,
  );

  return (
    <>
      {rows.length > 0 && failure?.isFirstPage && <RetryLine text={failure.words} onPress={reload} inset />}
      <FlatList
        // Focusable, so that it can be scrolled by keyboard.
        tabIndex={0}
        keyboardShouldPersistTaps="handled"
        // Renders two screens above and below. With more, old phones drop frames while scrolling, because React Native
        // goes through all rendered rows on each change.
        windowSize={5}
        {...rest}
        {...handlers}
        data={rows}
        contentContainerStyle={[rows.length === 0 && styles.empty, contentContainerStyle]}
        refreshControl={<PullToRefresh onReload={onReload} />}
        ListEmptyComponent={<NoRows list={list} emptyTitle={emptyTitle} emptyText={emptyText} />}
        ListFooterComponent={
          <>
            {rows.length > 0 && <PaginationSpinner animating={load?.isFirstPage === false} />}
            {rows.length > 0 && nextFailed && (
              <RetryLine text={failure.words} onPress={next} inset={!paddingHorizontal} />
            )}
            {ListFooterComponent}
          </>
        }
      />
    </>
  );
}

const styles = StyleSheet.create({ empty: { flexGrow: 1 } });
