/*
 * Keeps a registry of controls on focused screens and measures them on request, as input for
 * `clearPlace`.
 */
import { type ComponentRef, type RefObject, useEffect, useRef } from "react";
import type { View } from "react-native";
import { useOnFocusedScreen } from "../../core/navigation";
import type { Area } from "./clearPlace";

type Kept = RefObject<ComponentRef<typeof View> | null>;
/**
 * Holds refs instead of positions, so that each call measures the current layout.
 */
const kept = new Set<Kept>();

/** Marks an important control that toasts must not cover: `<View ref={useKeptClear()}>`. */
export function useKeptClear(): Kept {
  const view: Kept = useRef(null);
  const isOnScreen = useOnFocusedScreen();
  useEffect(() => {
    if (!isOnScreen) return;
    kept.add(view);
    return () => void kept.delete(view);
  }, [isOnScreen]);
  return view;
}

const measured = ({ current }: Kept) =>
  new Promise<Area | undefined>((resolve) => {
    // A ref without a view must still resolve, or `Promise.all` would never finish. The undefined
    // result is filtered out afterwards.
    if (!current) resolve(undefined);
    else current.measureInWindow((left, top, _, height) => resolve({ left, top, bottom: top + height }));
  });

export const areasKeptClear = async () =>
  (await Promise.all(Array.from(kept, measured))).filter((area) => area !== undefined);
