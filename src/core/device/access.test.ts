import { afterEach, expect, test, vi } from "vitest";
import { Strings } from "../texts";
import { androidRequestAlert, openSettings } from "./index";

afterEach(() => {
  Strings.setLanguage("en");
  vi.unstubAllGlobals();
  vi.useRealTimers();
});

test("refused access is explained a moment later, in English whatever the language", () => {
  vi.useFakeTimers();
  const said: string[] = [];
  vi.stubGlobal("alert", (text: string) => said.push(text));
  vi.stubGlobal("confirm", (text: string) => said.push(text) < 0);
  Strings.setLanguage("cy");

  androidRequestAlert("gallery");
  androidRequestAlert("camera");
  openSettings("gallery");
  expect(said).toEqual([]);
  vi.advanceTimersByTime(50);

  const photos = "Go to Settings to allow access to your photos to choose when uploading your photos";
  const camera = "Go to Settings to allow access to your camera to take pictures when uploading your photos";
  expect(said).toEqual([
    `Allow 'Tavora' Access Your Photos\n\n${photos}`,
    `Allow 'Tavora' Access Your Camera\n\n${camera}`,
    photos,
  ]);
});
