import { type ComponentRef, useEffect, useRef } from "react";
import { AccessibilityInfo, Platform, type View } from "react-native";
import { leadTo } from "../platform/views/leadTo";

// In the queue: the button that was just pressed is still being read, and would silence them.
const readOut = (words: string) =>
  AccessibilityInfo.announceForAccessibilityWithOptions(words, { queue: true });

/** Reads words out when they come or change. Browsers do so by themselves for an alert; phones have to be told. */
export function useReadOut(words: string | false | undefined) {
  useEffect(() => {
    if (words && Platform.OS !== "web") readOut(words);
  }, [words]);
}

/** For a view with `aria-live`: browsers and Android read it out when it changes, iPhones only what they are told. */
export function useLive(words: string | false | undefined) {
  const known = useRef(words);
  useEffect(() => {
    if (words && words !== known.current && Platform.OS === "ios") readOut(words);
    known.current = words;
  }, [words]);
}

/**
 * Leads screen readers to a view, which must be `accessible`, when another page stands there: they would stay on the
 * button that led on, and say nothing.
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
