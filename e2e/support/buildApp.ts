import { webBuildForService } from "../../tools/appBuild.ts";

/** All tests share one web build. */
export default async function buildApp() {
  process.env.WEB_BUILD ??= await webBuildForService();
}
