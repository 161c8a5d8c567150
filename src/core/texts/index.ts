/** All texts in English and Welsh, and the current language. */

export { inEveryLanguage, type Language, Strings, useLanguage } from "./Strings";
export type { SideMenuElement } from "./sideMenu";
export type { Template } from "./wording";
