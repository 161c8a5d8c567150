/*
 * Builds the HTML page that shows the screenshots lying in the pictures folder. File names come
 * from the same `fileName` that `order.ts` exports, and the links are relative, so the page has to
 * lie in that folder too. A screen without any picture on disk gives an empty string and so gets
 * no heading.
 */
import { existsSync } from "node:fs";
import { join } from "node:path";
import { fileName, type Order, picturesFolder } from "./order.ts";

/** HTML overview with one row per screen and its languages side by side. Missing screenshots are skipped. */
export function pageOf({ screens, sizes, languages, letters }: Order): string {
  const rows = screens.map((screen) => {
    const files = sizes.flatMap((size) =>
      languages.map((language) => fileName(screen, language, size, letters)),
    );
    const pictures = files
      .filter((file) => existsSync(join(picturesFolder, file)))
      .map((file) => `<a href="${file}"><img src="${file}" alt="${file}"></a>`);
    return pictures.length > 0 ? `<section><h2>${screen}</h2>${pictures.join("\n")}</section>` : "";
  });
  return `<!doctype html>
<meta charset="utf-8">
<title>Pictures of the app</title>
<style>
  body { display: flex; flex-wrap: wrap; gap: 24px; width: fit-content; margin: 0; padding: 24px;
    background: #e6e9ee; font: 15px sans-serif; }
  h2 { margin: 0 0 8px; font-size: 15px; }
  img { max-width: 390px; background: #fff; box-shadow: 0 1px 5px #0004; vertical-align: top; }
  a + a { margin-left: 8px; }
</style>
${rows.join("\n")}
`;
}
