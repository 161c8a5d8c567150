import { readdirSync, readFileSync } from "node:fs";
import { basename } from "node:path";
import { expect, test } from "vitest";
import Images from "./Images";

const assets = `${import.meta.dirname}/../assets/`;
const drawn = readdirSync(assets).filter((name) => name.endsWith(".svg"));

const filesIn = (entry: unknown): string[] =>
  typeof entry === "string" && entry.endsWith(".svg")
    ? [basename(entry)]
    : typeof entry === "object" && entry !== null
      ? Object.values(entry).flatMap(filesIn)
      : [];

test("every picture is drawn, used, and small enough for slow phones", () => {
  expect([...new Set(filesIn(Images))].sort()).toEqual(drawn.sort());
  for (const name of drawn) expect(readFileSync(assets + name).length, name).toBeLessThan(20_000);
});

test("pictures use only what every phone's renderer draws, under names Android accepts", () => {
  for (const name of drawn) {
    expect(name).toMatch(/^[a-z][a-z0-9_]*\.svg$/);
    expect(readFileSync(assets + name, "utf8"), name).not.toMatch(
      /<(style|mask|filter|use|text|image|script|animate)\b/,
    );
  }
});

test("pictures that stand for the same thing are one and the same", () => {
  expect(Images.offBoardingScreen[3]).toBe(Images.offBoardingScreen[2]);
  expect(Images.offBoardingScreen[1]).toBe(Images.OFF_BOARDING_SCREEN_TWO_WEEK);
  expect(Images.BOY_4).toBe(Images.BOY4);
  expect(Images.HIGH_FIVE_FOR_AVAILABLE_BADGE).toEqual({ notYetEarned: Images.HIGH_FIVE });
  expect(Images.top_tipImages[11]).toBeUndefined();
});
