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
/** Number of posts that "Show earlier posts" adds, for the same reason. */
const oneStep = 10;

interface Part {
  /** The new post that it was chosen for, and its index among all posts. */
  of?: string;
  index: number;
  /** Index of the first shown post. */
  from: number;
  /** The post to scroll to. */
  goal?: string;
}

/** Optimistic: shows the user's new post at once, before the thread is reloaded. `id` is undefined during a search. */
export function useNewPost(held: readonly Resource<Post>[], id: string | undefined) {
  const written = useRecord("posts", id);
  const posts = useMemo(() => {
    const isToCome = written?.attributes?.state !== "deleted" && !held.some((post) => post.id === id);
    return written && isToCome ? [...held, written] : held;
  }, [held, written, id]);
  const [part, setPart] = useState<Part>({ index: -1, from: 0 });
  const index = posts.findIndex((post) => id !== undefined && post.id === id);
  // Chosen once for each new post, so that deleting it or a search moves nothing. Again if the reloaded thread brings
  // posts above it, unless the reader has gone on to earlier ones.
  if (held.length > 0 && index >= 0 && (part.of !== id || (part.goal === id && index > part.index)))
    setPart({ of: id, index, from: Math.max(0, index - mostAbove), goal: id });

  const { from } = part;
  const isCut = id !== undefined && from > 0;
  // Never empty, though the user may delete all posts of the part.
  const rows = useMemo(
    () => (isCut ? posts.slice(Math.min(from, posts.length - 1)) : posts),
    [posts, from, isCut],
  );
  const showEarlier = () => setPart({ ...part, from: Math.max(0, from - oneStep), goal: rows[0]?.id });
  return { rows, from, scroll: useScrollTo(rows, part), showEarlier: isCut ? showEarlier : undefined };
}
