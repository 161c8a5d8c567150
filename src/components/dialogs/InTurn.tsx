import { createContext, type ReactNode, useContext, useLayoutEffect, useState } from "react";

/** The pop-ups over one ground, oldest first. Only that one is shown. */
type Queue = ((isFirst: boolean) => void)[];

const Ground = createContext<Queue>([]);
const untilTheLastIsGone = 50;

/**
 * iPhones show one pop-up at a time over a screen, or over another pop-up, and forget the rest: those that come
 * together follow one another.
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
