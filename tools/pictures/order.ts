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
  /** The port of a running development server; without it the app is built first. */
  live?: string;
};

export const fileName = (screen: string, language: Language, size: PhoneSize) =>
  `${[screen, language, ...(size === "phone" ? [] : [size])].join(".")}.png`;
