import { deviceStorage } from "../../core/storage";
import { type Language, Strings } from "../../core/texts";

const isLanguage = (stored: string | null): stored is Language => stored === "en" || stored === "cy";

/** The language last chosen on this device; English for somebody new. */
export async function applyChosenLanguage() {
  const stored = await deviceStorage.read("ENGLISH");
  if (stored === null) chooseLanguage("en");
  else if (isLanguage(stored)) Strings.setLanguage(stored);
}

/** The same for a project: one that speaks English only leaves the choice as it is, for other projects. */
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
