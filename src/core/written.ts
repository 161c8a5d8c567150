import { useCallback, useState } from "react";
import type { Slice } from "./remote";
import { sliceReducer } from "./remote";
import { useAppDispatch, useAppSelector } from "./state";

/** What is still being written, by what it is for. */
type Written = Readonly<Record<string, unknown>>;
const writtenReducer: Slice<Written> = sliceReducer<Written>(
  {},
  {
    WRITTEN: ({ name, value, sent }: { name: string; value: unknown; sent?: unknown }, written) =>
      sent === undefined || written[name] === sent ? { [name]: value } : {},
  },
);
export default writtenReducer;

/**
 * Like `useState`, for what a user writes: it outlasts the page that it was begun on until it is sent, which
 * `undefined` says. Given what was `sent`, it changes nothing that has been written in its place since, or by another
 * user. Without a name it ends with the page, as changes of what is there already do.
 */
export function useWritten<Value>(name: string | undefined, initial: Value) {
  const dispatch = useAppDispatch();
  const kept = useAppSelector((state) => (name === undefined ? undefined : state.written[name]));
  const [own, setOwn] = useState(initial);
  const write = useCallback(
    (value: Value | undefined, sent?: Value) => {
      if (name !== undefined) dispatch({ type: "WRITTEN", name, value, sent });
      else if (value !== undefined) setOwn(value);
    },
    [dispatch, name],
  );
  return [(kept as Value | undefined) ?? own, write] as const;
}
