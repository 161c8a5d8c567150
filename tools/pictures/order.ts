import { join } from "node:path";
import type { Language } from "../../e2e/support/app.ts";
import type { PhoneSize } from "../phoneSizes.ts";
import { projectFolder } from "../run.ts";

export const picturesFolder = join(projectFolder, "pictures");

/** Options of a run: every combination of screens, sizes and languages. */
export type Order = {
  screens: string[];
  sizes: PhoneSize[];
  languages: Language[];
  /** Font scale of the phone: 1 is the default, 2 doubles the text size. */
  letters: number;
  /** Port of a running development server. Without it the app is built first. */
  live?: string;
};

export const fileName = (screen: string, language: Language, size: PhoneSize, letters: number) =>
  [screen, language, size !== "phone" && size, letters !== 1 && `letters-${letters}`, "png"]
    .filter(Boolean)
    .join(".");
