import { cy } from "../../src/core/texts/cy";
import { en } from "../../src/core/texts/en";
import { sideMenu } from "../../src/core/texts/sideMenu";

const welsh = new Map<string, Set<string>>();
collect(en, cy);
collect(titles("en"), titles("cy"));

/** Finds one of the app's texts by its English wording and returns it in this language. */
export function words(english: string, language: "en" | "cy"): string | RegExp {
  const wordings = language === "cy" && welsh.get(english.toLowerCase());
  return wordings ? new RegExp(Array.from(wordings, RegExp.escape).join("|"), "i") : english;
}

function titles(language: "en" | "cy") {
  return sideMenu(language).map(({ title }) => title);
}

function collect(english: object, translated: object) {
  for (const [key, text] of Object.entries(english)) {
    const translation = (translated as Record<string, unknown>)[key];
    if (typeof text === "object") collect(text, translation as object);
    else {
      const key = text.toLowerCase();
      welsh.set(key, (welsh.get(key) ?? new Set()).add(String(translation)));
    }
  }
}
