import { useEffect, useRef } from "react";
import type { FlatList } from "react-native";
import { emitter } from "../core/events";
import type { Resource } from "../core/http";
import { useOnReturn } from "../core/navigation";
import type { Thread } from "./records";

/** Scrolls a list of threads to the top after the user has started one, as the new thread is there. */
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
