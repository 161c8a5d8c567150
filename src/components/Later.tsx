import type { ReactNode } from "react";
import { usePainted } from "../core/usePainted";

/**
 * Draws what can't be seen yet, or lies below the first screenful, after the rest: old phones show that at once. A
 * function, so that what is behind it isn't read before either.
 */
export const Later = ({ children }: { children: () => ReactNode }) => usePainted() && children();
