/** Generates the PNG files for launchers and notifications: `node tools/drawings/launcher.ts` */
import { join } from "node:path";
import { chromium } from "@playwright/test";
import { ensureBrowser } from "../browser.ts";
import { launcherPictures } from "./marks.ts";

const browser = await chromium.launch({ executablePath: ensureBrowser() });
/**
 * The viewport matches the 1024 × 1024 canvas of the launcher pictures, because the screenshot
 * below captures just the viewport. Change both sizes together.
 */
const page = await browser.newPage({ viewport: { width: 1024, height: 1024 } });
for (const [name, svg] of Object.entries(launcherPictures)) {
  await page.setContent(`<body style="margin:0">${svg}`);
  const path = join(import.meta.dirname, "../../src/assets", `${name}.png`);
  // Without omitBackground the unpainted areas would turn white; icon alone covers its whole
  // canvas with navy.
  await page.screenshot({ path, omitBackground: true });
}
await browser.close();
