/**
 * Writes the pictures that phones want as pixels: `node tools/drawings/launcher.ts`
 * CHROMIUM names the browser that draws them, if Playwright has none of its own.
 */
import { join } from "node:path";
import { chromium } from "@playwright/test";
import { launcherPictures } from "./marks.ts";

const browser = await chromium.launch({ executablePath: process.env.CHROMIUM });
const page = await browser.newPage({ viewport: { width: 1024, height: 1024 } });
for (const [name, svg] of Object.entries(launcherPictures)) {
  await page.setContent(`<body style="margin:0">${svg}`);
  const path = join(import.meta.dirname, "../../src/assets", `${name}.png`);
  await page.screenshot({ path, omitBackground: true });
}
await browser.close();
