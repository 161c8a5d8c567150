import type { ReactNode } from "react";
import { usePainted } from "../core/usePainted";

/**
 * Defers content that isn't visible at first, so that old phones show the rest sooner. Takes a function, so that the
 * modules behind it load later too.
 */
export const Later = ({ children }: { children: () => ReactNode }) => usePainted() && children();
