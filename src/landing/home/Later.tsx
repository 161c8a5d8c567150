import { type ReactNode, useDeferredValue } from "react";

/** What lies below the first screenful is drawn after it, so that old phones show the start at once. */
export const Later = ({ children }: { children: ReactNode }) => useDeferredValue(true, false) && children;
