/** The words of the app: every text in English and Welsh, and the language in force. */

export { inEveryLanguage, type Language, Strings, useLanguage } from "./Strings";
export type { SideMenuElement } from "./sideMenu";
export type { Template } from "./wording";
