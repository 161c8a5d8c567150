import { spawn } from "node:child_process";
import { join } from "node:path";

export const projectFolder = join(import.meta.dirname, "..");

const programs = {
  tsc: "typescript/bin/tsc",
  biome: "@biomejs/biome/bin/biome",
  vitest: "vitest/vitest.mjs",
  playwright: "@playwright/test/cli.js",
  expo: "expo/bin/cli",
  autolinking: "expo/bin/autolinking",
};

type Environment = Record<string, string | undefined>;

const ofDeployment = Object.keys(process.env).filter((name) => name.startsWith("EXPO_PUBLIC_"));

/** Whatever the tools here build or start talks to the local service, never to a deployment. */
export const expoSettings: Environment = {
  ...Object.fromEntries(ofDeployment.map((name) => [name, undefined])),
  EXPO_PUBLIC_LOCAL_SERVICE: "http://localhost:4000",
  EXPO_NO_DOTENV: "1",
  // Otherwise the bundler waits for hosts that may not answer.
  EXPO_OFFLINE: "1",
  EXPO_NO_TELEMETRY: "1",
};

type Options = {
  cwd?: string;
  env?: Environment;
  /** Prints while it runs, in place of keeping the output. */
  shown?: boolean;
};

/** Runs one of the project's programs to its end. A failure is an error that holds all it printed. */
export function run(
  program: keyof typeof programs,
  arguments_: string[],
  { cwd = projectFolder, env = {}, shown = false }: Options = {},
): Promise<string> {
  const path = join(projectFolder, "node_modules", programs[program]);
  const child = spawn(process.execPath, [path, ...arguments_], {
    cwd,
    env: { ...process.env, ...expoSettings, ...env },
    stdio: shown ? "inherit" : ["ignore", "pipe", "pipe"],
  });
  let output = "";
  for (const stream of [child.stdout, child.stderr]) {
    stream?.setEncoding("utf8").on("data", (text) => {
      output += text;
    });
  }
  return new Promise((resolve, reject) => {
    child.on("error", reject);
    child.on("close", (code) =>
      code === 0 ? resolve(output) : reject(new Error(output || `${program} ended with ${code}`)),
    );
  });
}
