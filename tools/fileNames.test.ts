import { existsSync, globSync } from "node:fs";
import { join } from "node:path";
import { expect, test } from "vitest";
import { projectFolder } from "./run";

test("imports find the same file on a Mac, where case doesn't count", () => {
  const files = globSync("{src,service,tools,e2e}/**/*.{ts,tsx}", { cwd: projectFolder });
  // Platform variants of a module (.web, .native) share its name on purpose.
  const imported = new Set(files.map((path) => path.replace(/(\.(web|native|ios|android))?\.tsx?$/, "")));
  const clashing = [...imported].filter((name, _, all) =>
    all.some((other) => other !== name && other.toLowerCase() === name.toLowerCase()),
  );
  expect(clashing).toEqual([]);
});

test("a browser finds its twin of a file", () => {
  // The bundler tries .ts before .tsx: next to `X.ts`, a file `X.web.tsx` would silently be ignored.
  const twins = globSync("src/**/*.web.{ts,tsx}", { cwd: projectFolder });
  const others = twins.filter(
    (path) => path.endsWith("x") && existsSync(join(projectFolder, path.replace(".web.tsx", ".ts"))),
  );
  expect(others).toEqual([]);
});
