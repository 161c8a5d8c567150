// Runs all checks, in parallel where possible. --fast: only those that take seconds.
import { mkdtemp, readFile, rm } from "node:fs/promises";
import { availableParallelism, tmpdir } from "node:os";
import { join } from "node:path";
import { webBuildForService } from "./appBuild.ts";
import { ensureBrowser } from "./browser.ts";
import { checkNativeProjects } from "./nativeProjects.ts";
import { phoneBundle } from "./phones/builds.ts";
import { platforms } from "./phones/protocol.ts";
import { run } from "./run.ts";

const reports = await mkdtemp(join(tmpdir(), "test-reports-"));
const counts = { passed: 0, failed: 0, skipped: 0 };
const failures: string[] = [];

/** Prints one line per finished step, and the full output if it failed. */
async function step(name: string, work: () => Promise<unknown>): Promise<boolean> {
  const start = performance.now();
  const failure = await work().then(
    () => undefined,
    (error: Error) => error,
  );
  const seconds = ((performance.now() - start) / 1000).toFixed(1);
  console.log(`${failure ? "✗" : "✓"} ${name.padEnd(26)} ${seconds.padStart(6)} s`);
  if (failure) {
    failures.push(name);
    console.log(`\n${failure.message}\n`);
  }
  return !failure;
}

async function logicTests() {
  const file = join(reports, "logic.json");
  const arguments_ = ["run", "--reporter=default", "--reporter=json", `--outputFile.json=${file}`];
  await run("vitest", arguments_).finally(() =>
    count(file, (report) => [report.numPassedTests, report.numFailedTests, report.numPendingTests]),
  );
}

/** Runs the Playwright configuration in this folder. */
async function playwrightTests(folder: string) {
  const file = join(reports, `${folder.replaceAll("/", "-")}-playwright.json`);
  const env = { PLAYWRIGHT_JSON_OUTPUT_FILE: file };
  await run("playwright", ["test", "--config", folder, "--reporter=list,json"], { env }).finally(() =>
    count(file, ({ stats }) => [stats.expected + stats.flaky, stats.unexpected, stats.skipped]),
  );
}

/** Without a report the run was aborted, which its step already shows as failed. */
// biome-ignore lint/suspicious/noExplicitAny: the report's format depends on the test runner
async function count(file: string, read: (report: any) => [number, number, number]) {
  const report = await readFile(file, "utf8").then(JSON.parse, () => undefined);
  if (!report) return;
  const [passed, failed, skipped] = read(report);
  counts.passed += passed;
  counts.failed += failed;
  counts.skipped += skipped;
}

const isSmallMachine = availableParallelism() < 4;

/** In parallel; on a small machine one by one, as the browser tests would time out beside the bundler. */
async function all(steps: (() => Promise<boolean>)[]): Promise<boolean> {
  if (!isSmallMachine) return (await Promise.all(steps.map((begin) => begin()))).every(Boolean);
  let passed = true;
  for (const begin of steps) passed = (await begin()) && passed;
  return passed;
}

const quick = () =>
  all([
    () => step("types", () => run("tsc", ["--noEmit"])),
    () => step("lint", () => run("biome", ["check", "--error-on-warnings"])),
    () => step("logic tests", logicTests),
  ]);

const bundling = "bundles for phones";

async function slow(): Promise<boolean> {
  const isTestable = await all([
    () => step("browser to test with", async () => ensureBrowser()),
    () => step("bundle for the web", webBuildForService),
  ]);
  return all([
    async () => isTestable && step("browser tests", () => playwrightTests(".")),
    () => step(bundling, () => Promise.all(platforms.map(phoneBundle))),
    () => step("native projects", checkNativeProjects),
  ]);
}

if (process.argv.includes("--fast")) await quick();
else {
  await all([quick, slow]);
  // Last and alone: the phones' waits go by the clock.
  if (!failures.includes(bundling)) await step("phone tests", () => playwrightTests("tools/phones"));
}
await rm(reports, { recursive: true });

if (failures.length > 0) console.log(`\nNot passed: ${failures.join(", ")}`);
console.log(
  `${counts.passed} passed, ${counts.failed} failed${counts.skipped ? `, ${counts.skipped} skipped` : ""}`,
);
process.exitCode = failures.length > 0 ? 1 : 0;
