import { useRef, useState } from "react";
import type { LayoutChangeEvent, ListViewToken, NativeScrollEvent, NativeSyntheticEvent } from "react-native";
import { noteShown } from "../../conversation/history";
import type { OlderMessages } from "./Beginning";

/**
 * How near the beginning comes, in heights of the list, before further history is asked for. Any nearer, and a
 * quick thumb is there before the messages are.
 */
const nearness = 0.6;

/** Asks for further history when the user scrolls back, or when the known messages leave room on the screen. */
export function usePaging() {
  const older = useRef<OlderMessages>(null);
  const height = useRef(0);
  const [listProps] = useState({
    // The list's own `onEndReached` speaks once, perhaps before anybody has scrolled.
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
