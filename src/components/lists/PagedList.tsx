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
  /** What pulling the list down loads, where it is more than the list. */
  onReload?: () => Promise<unknown>;
  ListFooterComponent?: ReactElement;
}

/**
 * A list that loads its next page when its end comes near. It also says that it is busy, empty or offline, or that
 * something couldn't be loaded, each where the rows would stand.
 */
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
    // After a failure the user decides when to try again.
    () => void (more && !load && !nextFailed && next()),
    rest,
  );

  return (
    <>
      {rows.length > 0 && failure?.isFirstPage && <RetryLine text={failure.words} onPress={reload} inset />}
      <FlatList
        // Reached by the tab key, so that keyboards can scroll it.
        tabIndex={0}
        keyboardShouldPersistTaps="handled"
        // Two heights of the list on either side: React Native goes through all rows that it holds ready whenever one
        // comes or goes, which a fling notices on an old phone.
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
