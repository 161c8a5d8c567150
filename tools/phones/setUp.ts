import { mkdtemp, rm } from "node:fs/promises";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { build } from "vite";
import { type Builds, phoneBundle } from "./builds.ts";

/** The engine's context has no modules, so the native side becomes one script. */
async function buildNativeSide(outDir: string): Promise<string> {
  const entry = join(import.meta.dirname, "native/index.ts");
  await build({
    configFile: false,
    logLevel: "error",
    build: {
      outDir,
      minify: false,
      lib: { entry, name: "native", formats: ["iife"], fileName: () => "native.js" },
    },
  });
  return join(outDir, "native.js");
}

/** Global setup: all phones share the builds. */
export default async function setUp() {
  const folder = await mkdtemp(join(tmpdir(), "phones-"));
  const [android, ios, nativeSide] = await Promise.all([
    phoneBundle("android"),
    phoneBundle("ios"),
    buildNativeSide(folder),
  ]);
  process.env.PHONE_BUILDS = JSON.stringify({ android, ios, nativeSide } satisfies Builds);
  // Spares each engine the stripping of its types.
  process.env.NODE_COMPILE_CACHE = folder;
  return () => rm(folder, { recursive: true, force: true });
}
