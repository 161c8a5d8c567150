import { useSyncExternalStore } from "react";
import { cy } from "./cy";
import { en } from "./en";
import { formatString } from "./formatString";
import { type SideMenuElement, sideMenu } from "./sideMenu";
import type { Texts } from "./wording";

export type Language = "en" | "cy";

type Table = Texts<typeof en> & { readonly SIDE_MENU_ELEMENTS: readonly SideMenuElement[] };

// Lazy: a language is loaded when it is first used.
const tables: Record<Language, () => Table> = {
  en: () => ({ ...en, SIDE_MENU_ELEMENTS: sideMenu("en") }),
  cy: () => ({ ...cy, SIDE_MENU_ELEMENTS: sideMenu("cy") }),
};

let language: Language = "en";
const redraws = new Set<() => void>();

const operations = {
  getLanguage: () => language,

  /** Changes the language of all later lookups. Texts stored in variables don't change. */
  setLanguage(next: Language) {
    if (next === language) return;
    language = next;
    Object.assign(Strings, tables[next]());
    for (const redraw of redraws) redraw();
  },

  formatString,
};

/**
 * All texts in the current language: `Strings.LOGIN_SCREEN.GET_MAGIC_LINK`. Read them during render or in functions: a
 * module constant wouldn't change with the language.
 */
export const Strings: Table & typeof operations = { ...tables[language](), ...operations };

/** The text in every language, for comparing with content that was written before a change of language. */
export const inEveryLanguage = (look: (texts: Table) => string): string[] =>
  Object.values(tables).map((table) => look(table()));

/** The current language. Components that call this render again when it changes. */
export const useLanguage = () =>
  useSyncExternalStore(watchLanguage, operations.getLanguage, operations.getLanguage);

function watchLanguage(redraw: () => void) {
  redraws.add(redraw);
  return () => void redraws.delete(redraw);
}
