import { expect, test } from "vitest";
import { isLater, updateDue } from "./release";

test.each([
  ["1.0.1", "1.0.0", true],
  ["1.10", "1.9.2", true],
  ["2", "1.99.99", true],
  ["1.0.0", "1.0.0", false],
  ["1.0", "1.0.0", false],
  ["1.0.0.0", "1.0", false],
  ["1.9", "1.10", false],
  ["", "1.0", false],
  ["soon", "1.0", false],
])("version %s against an installed %s", (version, installed, expected) => {
  expect(isLater(version, installed)).toBe(expected);
});

const play = "https://play.google.com/store/apps/details?id=app";
const release = {
  android_version: "2.0",
  ios_version: "1.0",
  android_store_link: play,
  is_android_force_update: true,
};

test("an update is offered only where this phone's own store has it", () => {
  expect(updateDue(release, "1.0", "android")).toEqual({ isForced: true, storeLink: play });
  expect(updateDue({ ...release, is_android_force_update: false }, "1.0", "android")?.isForced).toBe(false);
  expect(updateDue(release, "1.0", "ios")).toBeUndefined();
  expect(updateDue({ ...release, ios_version: "3.0" }, "1.0", "ios")).toBeUndefined();
  const elsewhere = "https://play.google.com.example/store";
  expect(updateDue({ ...release, android_store_link: elsewhere }, "1.0", "android")).toBeUndefined();
  expect(updateDue(release, null, "android")).toBeUndefined();
  expect(updateDue(null, "1.0", "android")).toBeUndefined();
});
