import { webBuildForService } from "../../tools/appBuild.ts";

/** Global setup: all tests share one web build. */
export default async function buildApp() {
  process.env.WEB_BUILD ??= await webBuildForService();
}
