// The way to every screen that has a picture.
import { crc32 } from "node:zlib";
import { screens } from "../../pictures/screens/index.ts";
import { isWebView } from "../layout/view.ts";
import { platforms } from "../protocol.ts";
import { test } from "./test.ts";

/** The gallery, faults that are put into a page, and calls between browsers. Phones call in `calls.spec.ts`. */
const needsBrowser = /^gallery|-broken$|^call-/;

for (const [name, { person, path, steps }] of Object.entries(screens)) {
  if (needsBrowser.test(name)) continue;
  // By its name, so that a new screen moves no other to the other platform.
  const platform = platforms[crc32(name) % platforms.length];
  test(name, { tag: `@${platform}` }, async ({ app }) => {
    const { phone } = app;
    await (person ? app.signIn(person) : app.open(path));
    for (const step of steps) await app.take(step);
    await phone.until(() => phone.text || phone.views.some(isWebView), "anything to read");
  });
}
