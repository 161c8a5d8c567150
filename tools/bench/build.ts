/*
 * Prepares two web builds and hands their folders on in the environment variables WEB_BUILD and
 * EMPTY_BUILD. The app has to be built first, because the empty app reuses its index.html.
 */
import { mkdir, readFile, writeFile } from "node:fs/promises";
import { join } from "node:path";
import { webBuildForService } from "../appBuild.ts";
import { projectFolder, run } from "../run.ts";

/** Builds the app, and an almost empty app as the baseline for the start time. */
export default async function build() {
  const app = await webBuildForService();
  process.env.WEB_BUILD = app;
  process.env.EMPTY_BUILD = await buildEmptyApp(await readFile(join(app, "index.html"), "utf8"));
}

async function buildEmptyApp(page: string): Promise<string> {
  const folder = join(projectFolder, "dist/emptyApp");
  await mkdir(folder, { recursive: true });
  await run("expo", [
    "export:embed",
    ...["--entry-file", "tools/bench/emptyApp.tsx"],
    ...["--platform", "web", "--dev", "false", "--minify", "true"],
    ...["--bundle-output", join(folder, "app.js"), "--assets-dest", folder],
  ]);
  // Only the first script source is replaced: `src="/x/entry.js"` becomes `src="/app.js"`, the
  // bundle written above.
  await writeFile(join(folder, "index.html"), page.replace(/src="[^"]+\.js"/, 'src="/app.js"'));
  return folder;
}
