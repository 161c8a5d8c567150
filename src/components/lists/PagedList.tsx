import { useState } from "react";
import { FlatList, type FlatListProps, RefreshControl } from "react-native";
import { useNextPage } from "../../core/paging";
import { useProjectColour } from "../projectColour";
import { PaginationSpinner } from "../shells/Spinner";

interface PagedListProps<Row> extends FlatListProps<Row> {
  /** The server holds more than is shown. */
  more: boolean;
  onNextPage: () => Promise<unknown>;
  afterScroll?: "once" | "for each page";
  /** Pull to refresh; the indicator ends with the promise. */
  onReload?: () => Promise<unknown>;
}

/** A list that loads its next page when its end comes near. */
export function PagedList<Row>({ more, onNextPage, afterScroll, onReload, ...rest }: PagedListProps<Row>) {
  const { loading, listProps } = useNextPage({ more, load: onNextPage, afterScroll });
  const [reloading, setReloading] = useState(false);
  const color = useProjectColour();
  const reload = async () => {
    setReloading(true);
    // Whoever loads tells the user of a failure.
    await onReload?.().catch(() => undefined);
    setReloading(false);
  };
  return (
    <FlatList
      // Reached by the tab key, so that keyboards can scroll it.
      tabIndex={0}
      onEndReachedThreshold={0.2}
      {...rest}
      {...listProps}
      ListFooterComponent={<PaginationSpinner animating={loading} />}
      refreshControl={
        onReload && (
          <RefreshControl refreshing={reloading} onRefresh={reload} colors={[color]} tintColor={color} />
        )
      }
    />
  );
}
