import { cp, mkdtemp, rm, symlink } from "node:fs/promises";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { projectFolder, run } from "./run.ts";

/** Generates the Android and iOS projects beside the work tree, so that no generated file stays in it. */
export async function generateNativeProjects(): Promise<void> {
  const copy = await mkdtemp(join(tmpdir(), "native-projects-"));
  try {
    for (const file of ["package.json", "app.config.ts", "tsconfig.json"]) {
      await cp(join(projectFolder, file), join(copy, file));
    }
    for (const folder of ["src", "modules", "node_modules"]) {
      await symlink(join(projectFolder, folder), join(copy, folder), "junction");
    }
    await run("expo", ["prebuild", "--no-install"], { cwd: copy, env: { CI: "1" } });
  } finally {
    await rm(copy, { recursive: true, force: true });
  }
}
