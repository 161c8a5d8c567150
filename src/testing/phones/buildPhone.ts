import { mkdtemp } from "node:fs/promises";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { build } from "vite";
import vitest from "../../../vitest.config.mts";

/** Bundles the app with its fake device into one file for a worker thread. */
export async function buildPhone(): Promise<string> {
  const folder = await mkdtemp(join(tmpdir(), "phone-"));
  await build({
    configFile: false,
    logLevel: "silent",
    resolve: vitest.resolve,
    define: vitest.define,
    ssr: { noExternal: true },
    build: { ssr: "src/testing/phones/phoneApp.ts", outDir: folder, minify: false },
  });
  return join(folder, "phoneApp.mjs");
}
