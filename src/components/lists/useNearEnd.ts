import { useEffect, useRef } from "react";
import type { FlatListProps } from "react-native";

type Handlers = Pick<FlatListProps<unknown>, "onScroll" | "onLayout" | "onContentSizeChange">;

/**
 * Calls `onNear` whenever the end of the list is near, or the rows don't fill the screen. FlatList's `onEndReached`
 * fires only once for each content length, possibly while loading isn't allowed.
 */
export function useNearEnd(
  rows: number,
  /** As a multiple of the list's height. */
  nearness: number,
  onNear: () => void,
  { onScroll, onLayout, onContentSizeChange }: Handlers,
): Handlers {
  const seen = useRef({ height: 0, scrolled: 0, length: 0, rows: 0 });
  function look(news: Partial<typeof seen.current> = {}) {
    const { height, scrolled, length, rows: measured } = Object.assign(seen.current, news);
    // Wait until new rows have been measured.
    if (height > 0 && measured === rows && length - scrolled - height < nearness * height) onNear();
  }
  useEffect(() => look());
  return {
    onScroll(event) {
      onScroll?.(event);
      look({ scrolled: event.nativeEvent.contentOffset.y });
    },
    onLayout(event) {
      onLayout?.(event);
      look({ height: event.nativeEvent.layout.height });
    },
    onContentSizeChange(width, length) {
      onContentSizeChange?.(width, length);
      look({ length, rows });
    },
  };
}
