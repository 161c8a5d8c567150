import { useEffect, useRef, useState } from "react";
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from "react-native";
import { useNextPage } from "../../../core/paging";
import { useAppDispatch } from "../../../core/state";
import { loadOlderMessages } from "../../conversation/history";

/** Loads further history while the user scrolls back, or where the known messages don't fill the screen. */
export function useOlderMessages(more: boolean) {
  const dispatch = useAppDispatch();
  const [failed, setFailed] = useState(false);
  const load = async () => setFailed((await dispatch(loadOlderMessages())) === "unanswered");
  const { loading, listProps } = useNextPage({ more, load });

  const height = useRef(0);
  const [content, setContent] = useState(Number.POSITIVE_INFINITY);
  const hasRoom = content < height.current;
  const hasScrolled = useRef(false);
  const fill = useRef(listProps.onEndReached);
  useEffect(() => {
    fill.current = listProps.onEndReached;
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each page that leaves room asks for another one
  useEffect(() => {
    if (hasRoom) void fill.current();
  }, [hasRoom, content]);

  return {
    loading,
    failed: failed && !loading,
    retry: listProps.onEndReached,
    listProps: {
      onEndReached: () => (hasScrolled.current ? listProps.onEndReached() : undefined),
      onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
        if (nativeEvent.contentOffset.y > 0) hasScrolled.current = true;
      },
      onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
        height.current = nativeEvent.layout.height;
      },
      onContentSizeChange: (_: number, size: number) => setContent(size),
    },
  };
}
