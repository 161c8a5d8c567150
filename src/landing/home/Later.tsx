import type { ReactNode } from "react";
import { usePainted } from "../../core/usePainted";

/** What lies below the first screenful is drawn after it, so that old phones show the start at once. */
export const Later = ({ children }: { children: ReactNode }) => usePainted() && children;
