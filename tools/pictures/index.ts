// `npm run pictures`: screenshots of all screens, in both languages and several sizes.
import { mkdir, writeFile } from "node:fs/promises";
import { join } from "node:path";
import { parseArgs } from "node:util";
import { chromium } from "@playwright/test";
import type { Language } from "../../e2e/support/app.ts";
import { ensureBrowser } from "../browser.ts";
import { type PhoneSize, phoneSizes } from "../phoneSizes.ts";
import { run } from "../run.ts";
import { type Order, picturesFolder } from "./order.ts";
import { pageOf } from "./page.ts";
import { screens } from "./screens/index.ts";

const usage = `npm run pictures -- [NAME…] [--size phone,small,large,tablet] [--language en,cy]
  [--letters 2] [--live 8081]
Takes pictures of all screens, or of those with these names or with these words in their names: in a fresh
build or, with --live, in the running app whose development server has this port. --letters sets the phone's
letters: 1.3, 1.8 and 2 are what many people use.

${Object.keys(screens).join(" ")}`;

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    size: { type: "string", default: "phone" },
    language: { type: "string", default: "en,cy" },
    letters: { type: "string", default: "1" },
    live: { type: "string" },
    help: { type: "boolean", default: false },
  },
});
/**
 * A word that is a screen's full name means that screen alone: "login" leaves out "login-refused".
 * Any other word picks each name that contains it, so "questionnaire" picks all pages of the
 * questionnaire.
 */
const isMeant = (name: string) => (word: string) => (word in screens ? name === word : name.includes(word));
const chosen = Object.keys(screens).filter(
  (name) => positionals.length === 0 || positionals.some(isMeant(name)),
);
const order: Order = {
  screens: chosen,
  sizes: values.size.split(",") as PhoneSize[],
  languages: values.language.split(",") as Language[],
  letters: Number(values.letters),
  ...(values.live && { live: values.live }),
};
// Letters that are no number become NaN and an empty value becomes 0; both end here, as do unknown
// sizes and words that fit no screen. Asking for help counts as success, the rest as failure.
if (
  values.help ||
  chosen.length === 0 ||
  !order.letters ||
  order.sizes.some((size) => !(size in phoneSizes))
) {
  console.log(usage);
  process.exit(values.help ? 0 : 1);
}

ensureBrowser();
await mkdir(picturesFolder, { recursive: true });
/**
 * The tests run in a process of their own, so the order reaches them as JSON in the environment. A
 * failed run becomes `false` instead of throwing, so that the pages below are still written.
 */
const taken = await run("playwright", ["test", "--config", import.meta.dirname], {
  // WEB_BUILD being set prevents a new build.
  env: { PICTURES: JSON.stringify(order), ...(order.live && { WEB_BUILD: "" }) },
  shown: true,
}).then(
  () => true,
  () => false,
);

/**
 * The overview asks for every screen, size and language, but with this run's letters. `pageOf`
 * leaves out what isn't in the folder, so pictures that remain from earlier runs show up too.
 */
const everySize = Object.keys(phoneSizes) as PhoneSize[];
await writeFile(
  join(picturesFolder, "index.html"),
  pageOf({ ...order, screens: Object.keys(screens), sizes: everySize, languages: ["en", "cy"] }),
);
/**
 * With the default size and both languages a screen makes 1 × 2 pictures: six screens give 12 and
 * get a sheet, seven give 14 and don't.
 */
const pictures = order.screens.length * order.sizes.length * order.languages.length;
if (pictures <= 12) await takeSheet();
console.log(`All pictures: ${join(picturesFolder, "index.html")}`);
process.exitCode = taken ? 0 : 1;

/** Joins all screenshots of this run in one picture. */
async function takeSheet() {
  const sheet = join(picturesFolder, "latest.html");
  await writeFile(sheet, pageOf(order));
  const browser = await chromium.launch({ executablePath: ensureBrowser() });
  const page = await browser.newPage({ viewport: { width: 1720, height: 900 } });
  await page.goto(`file://${sheet}`);
  await page.locator("body").screenshot({ path: join(picturesFolder, "latest.png") });
  await browser.close();
  console.log(`This run's in one: ${join(picturesFolder, "latest.png")}`);
}
