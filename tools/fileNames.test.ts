import { existsSync, globSync } from "node:fs";
import { join } from "node:path";
import { expect, test } from "vitest";
import { projectFolder } from "./run";

test("imports find the same file on a Mac, where case doesn't count", () => {
  const files = globSync("{src,service,tools,e2e}/**/*.{ts,tsx}", { cwd: projectFolder });
  // Twins for a platform share a name on purpose.
  const imported = new Set(files.map((path) => path.replace(/(\.(web|native|ios|android))?\.tsx?$/, "")));
  const clashing = [...imported].filter((name, _, all) =>
    all.some((other) => other !== name && other.toLowerCase() === name.toLowerCase()),
  );
  expect(clashing).toEqual([]);
});

test("a browser finds its twin of a file", () => {
  // With another ending the phones' one is found first, and quietly taken.
  const twins = globSync("src/**/*.web.{ts,tsx}", { cwd: projectFolder });
  const others = twins.filter(
    (path) => path.endsWith("x") && existsSync(join(projectFolder, path.replace(".web.tsx", ".ts"))),
  );
  expect(others).toEqual([]);
});
