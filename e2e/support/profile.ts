/*
 * Opens the profile form and answers the file chooser that a press brings up.
 */
import { expect } from "@playwright/test";
import type { App } from "./app.ts";

export async function openProfile(app: App) {
  await app.press("menu");
  await app.press("My profile");
  await expect(app.page.getByRole("textbox", { name: "First name", exact: true })).not.toBeEmpty();
}

export async function choosePicture(app: App, press: () => Promise<void>, buffer: Buffer = onePixel) {
  // Listening starts before the press, because a chooser that opens with nobody waiting for it
  // would be missed.
  const chooser = app.page.waitForEvent("filechooser");
  await press();
  await (await chooser).setFiles({ name: "me.png", mimeType: "image/png", buffer });
}

const onePixel = Buffer.from(
  "iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==",
  "base64",
);
