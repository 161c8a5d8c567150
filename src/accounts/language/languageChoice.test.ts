import { expect, test } from "vitest";
import { deviceStorage } from "../../core/storage";
import { type Language, Strings } from "../../core/texts";
import { applyChosenLanguage, applyProjectLanguage } from "./languageChoice";

const places = {
  "the welcome screen": applyChosenLanguage,
  "a bilingual project": () => applyProjectLanguage({ multilingual: true }),
  "an English project": () => applyProjectLanguage({ multilingual: false }),
};

test.each<{
  place: keyof typeof places;
  chosen?: Language;
  now: Language;
  speaks: Language;
  keeps: Language;
}>([
  { place: "the welcome screen", now: "cy", speaks: "en", keeps: "en" },
  { place: "the welcome screen", chosen: "cy", now: "en", speaks: "cy", keeps: "cy" },
  { place: "a bilingual project", now: "cy", speaks: "cy", keeps: "en" },
  { place: "a bilingual project", chosen: "cy", now: "en", speaks: "cy", keeps: "cy" },
  { place: "a bilingual project", chosen: "en", now: "cy", speaks: "en", keeps: "en" },
  { place: "an English project", now: "cy", speaks: "en", keeps: "en" },
  { place: "an English project", chosen: "cy", now: "cy", speaks: "en", keeps: "cy" },
])("$place speaks $speaks after $now, with $chosen chosen", async ({ place, chosen, now, speaks, keeps }) => {
  await deviceStorage.remove("ENGLISH");
  if (chosen) await deviceStorage.write("ENGLISH", chosen);
  Strings.setLanguage(now);
  await places[place]();
  expect(Strings.getLanguage()).toBe(speaks);
  expect(await deviceStorage.read("ENGLISH")).toBe(keeps);
  Strings.setLanguage("en");
});
