import { useRef, useState } from "react";
import type { LayoutChangeEvent, ListViewToken, NativeScrollEvent, NativeSyntheticEvent } from "react-native";
import { noteShown } from "../../conversation/history";
import type { OlderMessages } from "./Beginning";

/**
 * Distance from the oldest message, in heights of the list, at which the next page is loaded. With less, fast scrolling
 * reaches the end before the page arrives.
 */
const nearness = 1.2;

/** Loads older messages when the user scrolls up, or when the loaded ones don't fill the screen. */
export function usePaging() {
  const older = useRef<OlderMessages>(null);
  const height = useRef(0);
  const [listProps] = useState({
    // Not `onEndReached`: it fires only once for each content length, possibly before the user has scrolled.
    onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
      const rest = contentSize.height - contentOffset.y - layoutMeasurement.height;
      if (contentOffset.y > 0 && rest < nearness * layoutMeasurement.height) older.current?.load();
    },
    onLayout({ nativeEvent }: LayoutChangeEvent) {
      height.current = nativeEvent.layout.height;
    },
    onViewableItemsChanged({ viewableItems }: { viewableItems: ListViewToken[] }) {
      noteShown(viewableItems.map(({ item }) => item));
    },
    onContentSizeChange(_: number, content: number) {
      if (content < height.current) older.current?.load();
    },
  });
  return { older, listProps };
}
