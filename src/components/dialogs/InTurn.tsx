import { createContext, type ReactNode, useContext, useLayoutEffect, useState } from "react";

/** Pop-ups over the same screen or pop-up, oldest first. Only the first is shown. */
type Queue = ((isFirst: boolean) => void)[];

const Ground = createContext<Queue>([]);
const untilTheLastIsGone = 50;

/**
 * Queues pop-ups: iOS can present only one modal at a time over a screen or another modal, and silently drops the
 * others.
 */
export function InTurn({ children }: { children: ReactNode }) {
  const queue = useContext(Ground);
  const [inside] = useState<Queue>([]);
  const [isFirst, setFirst] = useState(false);
  useLayoutEffect(() => {
    queue.push(setFirst);
    queue[0]?.(true);
    return () => {
      queue.splice(queue.indexOf(setFirst), 1);
      setTimeout(() => queue[0]?.(true), untilTheLastIsGone);
    };
  }, [queue]);
  return isFirst && <Ground value={inside}>{children}</Ground>;
}
