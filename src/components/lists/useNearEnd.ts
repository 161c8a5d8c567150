import { useEffect, useRef } from "react";
import type { FlatListProps } from "react-native";

type Handlers = Pick<FlatListProps<unknown>, "onScroll" | "onLayout" | "onContentSizeChange">;

/**
 * Speaks up while the end of a list is near, because the user has scrolled there or because the rows leave room on
 * the screen. The list's own `onEndReached` speaks once for each length, perhaps while nothing can be loaded.
 */
export function useNearEnd(
  rows: number,
  /** In heights of the list. */
  nearness: number,
  onNear: () => void,
  { onScroll, onLayout, onContentSizeChange }: Handlers,
): Handlers {
  const seen = useRef({ height: 0, scrolled: 0, length: 0, rows: 0 });
  function look(news: Partial<typeof seen.current> = {}) {
    const { height, scrolled, length, rows: measured } = Object.assign(seen.current, news);
    // Rows that have just come are not measured yet.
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
