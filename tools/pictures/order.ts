import { join } from "node:path";
import type { Language } from "../../e2e/app.ts";
import { projectFolder } from "../run.ts";

export const picturesFolder = join(projectFolder, "pictures");

export const sizes = {
  small: { width: 320, height: 568 },
  phone: { width: 390, height: 844 },
  large: { width: 430, height: 932 },
  tablet: { width: 820, height: 1180 },
};
export type Size = keyof typeof sizes;

/** What a run is to take: pictures of these screens in all these sizes and languages. */
export type Order = { screens: string[]; sizes: Size[]; languages: Language[]; live?: LiveApp };

/** A development server and the service that its app talks to. */
export type LiveApp = { app: string; service: string };

export const fileName = (screen: string, language: Language, size: Size) =>
  `${[screen, language, ...(size === "phone" ? [] : [size])].join(".")}.png`;
