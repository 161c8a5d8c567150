import { globSync, readFileSync } from "node:fs";
import { ENUM_CONSTANT } from "../../src/core/ENUM_CONSTANT";
import { cy } from "../../src/core/texts/cy";
import { en } from "../../src/core/texts/en";

type Texts = { readonly [key: string]: string | Texts };

const linesOf = (texts: string | Texts): string[] =>
  typeof texts === "string" ? texts.split("\n") : Object.values(texts).flatMap(linesOf);

// Names of roles don't count as English, as English-only slides contain them.
const [english, welsh] = [new Set(linesOf({ ...en, ROLES: {} })), new Set(linesOf(cy))];
// Texts written directly in the code are in English on every screen.
const code = globSync("src/**/*.{ts,tsx}", { exclude: ["src/core/texts/**"] });
const plain = code.flatMap(
  (path) => readFileSync(path, "utf8").match(/(?<=>)[^<>{}]+(?=<)|(?<=")[^"\n]+(?=")/g) ?? [],
);
const common = new Set([...plain, ...Object.values(ENUM_CONSTANT), ...english.intersection(welsh)]);

/**
 * Finds a mixture of English and Welsh on a screen. Returns the app's own lines in both languages, without those that
 * may come from the service's records.
 */
export function mixedLanguages(text: string, records: string): string[] {
  const lines = text
    .split("\n")
    .map((line) => line.trim())
    .filter((line) => !common.has(line) && !records.includes(line));
  const [inEnglish, inWelsh] = [english, welsh].map((words) => lines.filter((line) => words.has(line)));
  return inEnglish?.length && inWelsh?.length ? [...inEnglish, ...inWelsh] : [];
}
