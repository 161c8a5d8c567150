import { join } from "node:path";
import type { Language } from "../../e2e/support/app.ts";
import type { PhoneSize } from "../phoneSizes.ts";
import { projectFolder } from "../run.ts";

export const picturesFolder = join(projectFolder, "pictures");

/** What a run is to take: pictures of these screens in all these sizes and languages. */
export type Order = {
  screens: string[];
  sizes: PhoneSize[];
  languages: Language[];
  /** How large the phone's owner has set the letters: 1 is as usual, 2 twice that. */
  letters: number;
  /** The port of a running development server; without it the app is built first. */
  live?: string;
};

export const fileName = (screen: string, language: Language, size: PhoneSize, letters: number) =>
  [screen, language, size !== "phone" && size, letters !== 1 && `letters-${letters}`, "png"]
    .filter(Boolean)
    .join(".");
