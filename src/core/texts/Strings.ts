import { useSyncExternalStore } from "react";
import { cy } from "./cy";
import { en } from "./en";
import { formatString } from "./formatString";
import { type SideMenuElement, sideMenu } from "./sideMenu";
import type { Texts } from "./wording";

export type Language = "en" | "cy";

type Table = Texts<typeof en> & { readonly SIDE_MENU_ELEMENTS: readonly SideMenuElement[] };

// The texts of a language are read when it is first spoken.
const tables: Record<Language, () => Table> = {
  en: () => ({ ...en, SIDE_MENU_ELEMENTS: sideMenu("en") }),
  cy: () => ({ ...cy, SIDE_MENU_ELEMENTS: sideMenu("cy") }),
};

let language: Language = "en";
const redraws = new Set<() => void>();

const operations = {
  getLanguage: () => language,

  /** From now on every lookup answers in this language. Texts already taken keep theirs. */
  setLanguage(next: Language) {
    if (next === language) return;
    language = next;
    Object.assign(Strings, tables[next]());
    for (const redraw of redraws) redraw();
  },

  formatString,
};

/**
 * All texts by key path, in the language in force: `Strings.LOGIN_SCREEN.GET_MAGIC_LINK`.
 * Look a text up where it is used: a text kept in a constant does not follow a switch.
 */
export const Strings: Table & typeof operations = { ...tables[language](), ...operations };

/** One text in each language, for what may have been written before a switch. */
export const inEveryLanguage = (look: (texts: Table) => string): string[] =>
  Object.values(tables).map((table) => look(table()));

/** The language in force; the component that asks for it draws again after a switch. */
export const useLanguage = () =>
  useSyncExternalStore(watchLanguage, operations.getLanguage, operations.getLanguage);

function watchLanguage(redraw: () => void) {
  redraws.add(redraw);
  return () => void redraws.delete(redraw);
}
