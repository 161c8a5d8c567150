import { Strings } from "../../core/texts";

/** The language in force as the server's own code: Welsh is "dy" there. */
export const localeNow = () => (Strings.getLanguage() === "cy" ? "dy" : "en");
