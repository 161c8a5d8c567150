import { useEffect, useRef } from "react";
import type { FlatList } from "react-native";
import type { Resource } from "../../core/http";
import type { Post } from "../records";

type List = FlatList<Resource<Post>>;

/** Scrolls to a post once it is loaded. Returns the props that the list needs for it. */
export function useScrollTo(posts: readonly Resource<Post>[], id: string | undefined) {
  const list = useRef<List>(null);
  const index = posts.findIndex((post) => id !== undefined && post.id === id);
  const place = useRef(index);
  useEffect(() => {
    place.current = index;
  });
  const scroll = () => {
    if (place.current >= 0)
      list.current?.scrollToIndex({ index: place.current, viewPosition: 0.5, animated: false });
  };
  const isThere = index >= 0;
  // biome-ignore lint/correctness/useExhaustiveDependencies: later the reader goes where he likes
  useEffect(scroll, [isThere, id]);
  return {
    ref: list,
    /** Rows that were never rendered have no measured position. Scrolls to an estimate first, which renders them. */
    onScrollToIndexFailed({ averageItemLength }: { averageItemLength: number }) {
      list.current?.scrollToOffset({ offset: averageItemLength * place.current, animated: false });
      setTimeout(scroll, 100);
    },
  };
}
