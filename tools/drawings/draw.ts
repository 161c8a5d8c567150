/** Generates the app's pictures. Run after changing a drawing: `node tools/drawings/draw.ts` */
import { writeFileSync } from "node:fs";
import { join } from "node:path";
import { badgePictures } from "./badges.ts";
import { glyphPictures } from "./glyphs.ts";
import { markPictures } from "./marks.ts";
import { objectPictures } from "./objects.ts";
import { scenes } from "./scenes.ts";
import { wideScenes } from "./wideScenes.ts";

/**
 * Relative to this script, so the working directory doesn't matter.
 */
const assets = join(import.meta.dirname, "../../src/assets");
/**
 * Keys become file names and must differ between the groups: a later group would replace an
 * earlier drawing without an error.
 */
const pictures = {
  ...glyphPictures,
  ...markPictures,
  ...badgePictures,
  ...scenes,
  ...wideScenes,
  ...objectPictures,
};
// Overwrites existing files; the file of a removed drawing stays.
for (const [name, svg] of Object.entries(pictures)) writeFileSync(join(assets, `${name}.svg`), svg);
