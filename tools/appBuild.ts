import { createHash } from "node:crypto";
import { globSync, readFileSync } from "node:fs";
import { mkdir, readdir, rename, rm, stat, utimes } from "node:fs/promises";
import { join } from "node:path";
import { projectFolder, run } from "./run.ts";

const buildsFolder = join(projectFolder, "dist/builds");

type Platform = "web" | "android" | "ios";
type Settings = Record<string, string>;

/**
 * Bundles the app and returns the folder. Cached: builds again only if sources or settings have changed. Safe to run in
 * parallel. `flags` are for `expo export`.
 */
export async function appBuild(
  platform: Platform,
  settings: Settings = {},
  flags: string[] = [],
): Promise<string> {
  const folder = join(buildsFolder, `${platform}-${fingerprint([settings, flags])}`);
  const now = new Date();
  const exists = await utimes(folder, now, now).then(
    () => true,
    () => false,
  );
  if (exists) return folder;

  await forgetOldBuilds();
  const unfinished = `${folder}.${process.pid}`;
  await run("expo", ["export", "--platform", platform, "--output-dir", unfinished, ...flags], {
    env: { ...settings, CI: "1" },
  });
  // A parallel run may have finished the same build first: discard this one.
  await rename(unfinished, folder).catch(() => rm(unfinished, { recursive: true }));
  return folder;
}

/** Web build for the local service, which serves both app and API from the same origin. */
export const webBuildForService = () => appBuild("web", { EXPO_PUBLIC_LOCAL_SERVICE: "same-origin" });

function fingerprint(options: unknown): string {
  const hash = createHash("sha256").update(JSON.stringify(options));
  const sources = globSync(["src/**/*.*", "{index,app.config}.ts", "*.config.js", "package-lock.json"], {
    cwd: projectFolder,
  });
  for (const path of sources.sort()) {
    if (!path.includes(".test.")) hash.update(path).update(readFileSync(join(projectFolder, path)));
  }
  return hash.digest("hex").slice(0, 12);
}

async function forgetOldBuilds() {
  await mkdir(buildsFolder, { recursive: true });
  const anHourAgo = Date.now() - 3_600_000;
  for (const name of await readdir(buildsFolder)) {
    const folder = join(buildsFolder, name);
    const { mtimeMs } = await stat(folder).catch(() => ({ mtimeMs: Date.now() }));
    if (mtimeMs < anHourAgo) await rm(folder, { recursive: true, force: true });
  }
}
