import { useMemo, useState } from "react";
import type { Resource } from "../../core/http";
import { useRecord } from "../../core/lists";
import type { Post } from "../records";
import { useScrollTo } from "./useScrollTo";

/** So many earlier posts stand above the new one: all others would have to be drawn before the list gets down there. */
const mostAbove = 5;

/** Shows the post that the user has just written at once, also before the thread has come with it. */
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
