import { deviceStorage } from "../../core/storage";
import { type Language, Strings } from "../../core/texts";

const isLanguage = (stored: string | null): stored is Language => stored === "en" || stored === "cy";

/** Applies the language last chosen on this device; the default is English. */
export async function applyChosenLanguage() {
  const stored = await deviceStorage.read("ENGLISH");
  if (stored === null) chooseLanguage("en");
  else if (isLanguage(stored)) Strings.setLanguage(stored);
}

/**
 * Applies the language for a project. English-only projects don't change the saved choice, which still counts for
 * others.
 */
export async function applyProjectLanguage({ multilingual }: { multilingual: boolean }) {
  const stored = await deviceStorage.read("ENGLISH");
  if (stored === null) await deviceStorage.write("ENGLISH", "en");
  if (!multilingual) Strings.setLanguage("en");
  else if (isLanguage(stored)) Strings.setLanguage(stored);
}

export function chooseLanguage(language: Language) {
  Strings.setLanguage(language);
  return deviceStorage.write("ENGLISH", language);
}
