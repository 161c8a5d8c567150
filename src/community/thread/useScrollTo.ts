import { useEffect, useRef } from "react";
import type { FlatList } from "react-native";
import type { Resource } from "../../core/http";
import type { Post } from "../records";

type List = FlatList<Resource<Post>>;

interface Target {
  /** Id of a post. */
  goal?: string;
}

/** Scrolls to a post as soon as it is loaded, once for each target. Returns the props that the list needs for it. */
export function useScrollTo(posts: readonly Resource<Post>[], target: Target) {
  const list = useRef<List>(null);
  const index = posts.findIndex(({ id }) => id !== undefined && id === target.goal);
  const place = useRef(index);
  const reached = useRef<Target>(undefined);
  const scroll = () => {
    if (place.current >= 0)
      list.current?.scrollToIndex({ index: place.current, viewPosition: 0.5, animated: false });
  };
  useEffect(() => {
    place.current = index;
    if (index < 0 || reached.current === target) return;
    reached.current = target;
    scroll();
  });
  return {
    ref: list,
    /** Rows that were never rendered have no measured position. Scrolls to an estimate first, which renders them. */
    onScrollToIndexFailed({ averageItemLength }: { averageItemLength: number }) {
      list.current?.scrollToOffset({ offset: averageItemLength * place.current, animated: false });
      setTimeout(scroll, 100);
    },
  };
}
