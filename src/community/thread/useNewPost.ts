import { useMemo, useState } from "react";
import type { Resource } from "../../core/http";
import { useRecord } from "../../core/lists";
import type { Post } from "../records";
import { useScrollTo } from "./useScrollTo";

/**
 * Number of earlier posts above the new one. With all of them the list would have to render every row to scroll down
 * there.
 */
const mostAbove = 5;

/** Optimistic: shows the user's new post at once, before the thread is reloaded. */
export function useNewPost(held: readonly Resource<Post>[], id: string | undefined) {
  const [whole, setWhole] = useState<string>();
  const written = useRecord("posts", id);
  const posts = useMemo(() => {
    const isToCome = written?.attributes?.state !== "deleted" && !held.some((post) => post.id === id);
    return written && isToCome ? [...held, written] : held;
  }, [held, written, id]);
  const above = posts.findIndex((post) => id !== undefined && post.id === id) - mostAbove;
  const isCut = above > 0 && whole !== id;
  const rows = useMemo(() => (isCut ? posts.slice(above) : posts), [posts, above, isCut]);
  return { rows, scroll: useScrollTo(rows, id), showEarlier: isCut ? () => setWhole(id) : undefined };
}
