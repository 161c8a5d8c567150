/*
 * Builds the app for the web, Android and iOS one after another and reports how much JavaScript
 * each build contains, without setting a limit.
 */
import { globSync, statSync } from "node:fs";
import { test } from "../../e2e/support/test.ts";
import { appBuild, webBuildForService } from "../appBuild.ts";
import { figure } from "./figure.ts";

test("sizes of the bundles", async () => {
  const builds = {
    web: await webBuildForService(),
    Android: await appBuild("android"),
    iOS: await appBuild("ios"),
  };
  for (const [platform, folder] of Object.entries(builds)) {
    // Takes plain JavaScript and Hermes bytecode alike.
    const code = globSync(`${folder}/_expo/static/js/**/*.{js,hbc}`);
    const bytes = code.reduce((sum, file) => sum + statSync(file).size, 0);
    figure({ name: `Code for ${platform}`, value: bytes / 1e6, unit: "MB" });
  }
});
