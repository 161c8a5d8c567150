import { useEffect, useRef } from "react";
import type { FlatList } from "react-native";
import { emitter } from "../core/events";
import type { Resource } from "../core/http";
import { useOnReturn } from "../core/navigation";
import type { Thread } from "./records";

/** For a list of threads: whoever comes back from beginning one finds its top, where the new one stands. */
export function useNewThreads() {
  const list = useRef<FlatList<Resource<Thread>>>(null);
  const hasBegun = useRef(false);
  useEffect(
    () =>
      emitter.on("threadBegun", () => {
        hasBegun.current = true;
      }),
    [],
  );
  useOnReturn(() => {
    if (hasBegun.current) list.current?.scrollToOffset({ offset: 0, animated: false });
    hasBegun.current = false;
  });
  return list;
}
