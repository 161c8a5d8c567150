// The process that runs a phone's JavaScript: on Node's engine, in a context without the globals of browsers and Node,
// and without what Hermes lacks. Its argument is the script of the fake native side.
import { existsSync, readFileSync, renameSync, writeFileSync } from "node:fs";
import { createInterface } from "node:readline";
import { constants, createContext, runInContext, Script } from "node:vm";

const context = createContext(constants.DONT_CONTEXTIFY);

const notInHermes = [
  "globalThis.console",
  "globalThis.WebAssembly",
  "Array.fromAsync",
  "Array.prototype.toSorted",
  "RegExp.escape",
  "Intl.ListFormat",
  "Intl.PluralRules",
  "Intl.RelativeTimeFormat",
  "Intl.Segmenter",
];

/** The first phone leaves its compiled code to the others. A bundle's path changes with its content. */
function load(filename: string) {
  const cache = `${filename}.cache`;
  const cachedData = existsSync(cache) ? readFileSync(cache) : undefined;
  const script = new Script(readFileSync(filename, "utf8"), { filename, cachedData });
  script.runInContext(context);
  if (cachedData) return;
  process.on("exit", () => {
    writeFileSync(`${cache}.${process.pid}`, script.createCachedData());
    renameSync(`${cache}.${process.pid}`, cache);
  });
}

/** All that the native side has of Node. */
const host = {
  load,
  queueMicrotask,
  startTimer: (work: () => void, ms: number, repeats: boolean) =>
    Number((repeats ? setInterval : setTimeout)(work, ms)),
  stopTimer: (id: number) => clearTimeout(id),
  write: (line: string) => void process.stdout.write(`${line}\n`),
  onLine: (hear: (line: string) => void) =>
    void createInterface({ input: process.stdin })
      .on("line", hear)
      .on("close", () => process.exit()),
  onUncaught(hear: (error: unknown) => void) {
    process.on("uncaughtException", hear).on("unhandledRejection", hear);
  },
};
export type Host = typeof host;

Object.assign(context, { __host: host, atob, btoa, TextEncoder, TextDecoder });
for (const member of notInHermes) runInContext(`delete ${member}`, context);
process.on("SIGTERM", () => process.exit());
process.stdout.on("error", () => process.exit());
const [, , filename = ""] = process.argv;
runInContext(readFileSync(filename, "utf8"), context, { filename });
