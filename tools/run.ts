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

/** Builds and development servers started by these tools always use the local service, never a deployment. */
export const expoSettings: Environment = {
  ...Object.fromEntries(ofDeployment.map((name) => [name, undefined])),
  EXPO_PUBLIC_LOCAL_SERVICE: "http://localhost:4000",
  EXPO_NO_DOTENV: "1",
  // Without it Expo's CLI waits for its own servers, which may be unreachable.
  EXPO_OFFLINE: "1",
  EXPO_NO_TELEMETRY: "1",
};

type Options = {
  cwd?: string;
  env?: Environment;
  /** Prints the output while running instead of returning it. */
  shown?: boolean;
};

/** Runs a program of the project. On failure the error contains its full output. */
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
