import { execFile } from "node:child_process";
import { existsSync, globSync } from "node:fs";
import { rename } from "node:fs/promises";
import { join } from "node:path";
import { promisify } from "node:util";
import { appBuild } from "../appBuild.ts";
import { projectFolder } from "../run.ts";
import { builtFor, type Platform } from "./protocol.ts";

/** Paths of the scripts that an engine runs. */
export type Builds = Record<Platform | "nativeSide", string>;

export const crashReportsUrl = `http://${builtFor}/crashes`;

const settings = {
  EXPO_PUBLIC_LOCAL_SERVICE: `http://${builtFor}`,
  // Without these two, a release build keeps quiet about the errors that it catches.
  EXPO_PUBLIC_CRASH_REPORTS_URL: crashReportsUrl,
  EXPO_PUBLIC_CRASH_REPORTS_KEY: "key",
};

const compilers: Partial<Record<NodeJS.Platform, string>> = {
  darwin: "osx-bin/hermesc",
  win32: "win64-bin/hermesc.exe",
};
const hermesc = join(
  projectFolder,
  "node_modules/hermes-compiler/hermesc",
  compilers[process.platform] ?? "linux64-bin/hermesc",
);

/** One run of Metro gives the JavaScript to run here, and Hermes must compile that same file. Cached. */
export async function phoneBundle(platform: Platform): Promise<string> {
  const folder = await appBuild(platform, settings, ["--no-bytecode", "--no-minify"]);
  const bundle = join(folder, globSync(`_expo/static/js/${platform}/*.js`, { cwd: folder })[0] ?? "");
  const bytecode = join(folder, "index.hbc");
  if (existsSync(bytecode)) return bundle;
  const unfinished = `${bytecode}.${process.pid}`;
  await promisify(execFile)(hermesc, ["-w", "-O", "-emit-binary", "-out", unfinished, bundle]);
  await rename(unfinished, bytecode);
  return bundle;
}
