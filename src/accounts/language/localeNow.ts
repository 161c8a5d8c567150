import { Strings } from "../../core/texts";

/** The current language as the server's code, which is "dy" for Welsh. */
export const localeNow = () => (Strings.getLanguage() === "cy" ? "dy" : "en");
