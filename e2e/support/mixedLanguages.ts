import { globSync, readFileSync } from "node:fs";
import { ENUM_CONSTANT } from "../../src/core/ENUM_CONSTANT";
import { cy } from "../../src/core/texts/cy";
import { en } from "../../src/core/texts/en";

type Texts = { readonly [key: string]: string | Texts };

const linesOf = (texts: string | Texts): string[] =>
  typeof texts === "string" ? texts.split("\n") : Object.values(texts).flatMap(linesOf);

// Slides that are only in English name roles, too.
const [english, welsh] = [new Set(linesOf({ ...en, ROLES: {} })), new Set(linesOf(cy))];
// These are in English on every screen.
const code = globSync("src/**/*.{ts,tsx}", { exclude: ["src/core/texts/**"] });
const plain = code.flatMap(
  (path) => readFileSync(path, "utf8").match(/(?<=>)[^<>{}]+(?=<)|(?<=")[^"\n]+(?=")/g) ?? [],
);
const common = new Set([...plain, ...Object.values(ENUM_CONSTANT), ...english.intersection(welsh)]);

/**
 * The app's own lines in a text that holds both English and Welsh ones, which no screen should. What also stands in
 * the service's records may come from there.
 */
export function mixedLanguages(text: string, records: string): string[] {
  const lines = text
    .split("\n")
    .map((line) => line.trim())
    .filter((line) => !common.has(line) && !records.includes(line));
  const [inEnglish, inWelsh] = [english, welsh].map((words) => lines.filter((line) => words.has(line)));
  return inEnglish?.length && inWelsh?.length ? [...inEnglish, ...inWelsh] : [];
}
