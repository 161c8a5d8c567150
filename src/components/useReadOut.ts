import { type ComponentRef, useEffect, useRef } from "react";
import { AccessibilityInfo, Platform, type View } from "react-native";
import { leadTo } from "../platform/views/leadTo";

/**
 * Announces a text to screen readers on phones. Browsers need a live region instead. Queued: otherwise VoiceOver, still
 * reading the pressed button, would drop the announcement.
 */
export function readOut(words: string) {
  if (Platform.OS !== "web") AccessibilityInfo.announceForAccessibilityWithOptions(words, { queue: true });
}

/** Announces a text when it appears or changes. */
export function useReadOut(words: string | false | undefined) {
  useEffect(() => {
    if (words) readOut(words);
  }, [words]);
}

/** For a view with `aria-live`, which iOS doesn't support: announces changes there. */
export function useLive(words: string | false | undefined) {
  const known = useRef(words);
  useEffect(() => {
    if (words && words !== known.current && Platform.OS === "ios") readOut(words);
    known.current = words;
  }, [words]);
}

/**
 * Moves the screen reader's focus to a view when the page changes. Otherwise it stays on the pressed button and the new
 * page isn't read. The view must be `accessible`.
 */
export function useLeadTo(page: unknown) {
  const view = useRef<ComponentRef<typeof View>>(null);
  const known = useRef(page);
  useEffect(() => {
    if (known.current !== undefined && page !== known.current) leadTo(view.current);
    known.current = page;
  }, [page]);
  return view;
}
