import { useRef, useState } from "react";

interface NextPage {
  /** Whether there is anything left to ask for. */
  more: boolean;
  load: () => Promise<unknown>;
  /** Lists that are shorter than the screen would ask at once: these wait until the user has scrolled. */
  afterScroll?: "once" | "for each page";
}

/** Asks for the next page at the end of a list: one at a time, and the busy flag ends however it goes. */
export function useNextPage({ more, load, afterScroll }: NextPage) {
  const [loading, setLoading] = useState(false);
  const running = useRef(false);
  const scrolled = useRef(false);

  async function onEndReached() {
    if (!more || running.current || (afterScroll && !scrolled.current)) return;
    running.current = true;
    if (afterScroll === "for each page") scrolled.current = false;
    setLoading(true);
    try {
      await load();
    } catch {
      // The load itself has told the user; the next scroll tries again.
    } finally {
      running.current = false;
      setLoading(false);
    }
  }
  const markScrolled = () => {
    scrolled.current = true;
  };
  // A browser's wheel drags nothing.
  return { loading, listProps: { onEndReached, onScrollBeginDrag: markScrolled, onWheel: markScrolled } };
}
