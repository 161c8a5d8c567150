/*
 * Checks that the app's configuration loads with complete production settings and otherwise
 * rejects with a message that names the setting. Each case stubs the environment first and then
 * imports the configuration afresh.
 */
import { afterEach, expect, test, vi } from "vitest";

const settings = {
  BASE_URL: "https://api.example.org/",
  SOCKET_BASE_URL: "wss://live.example.org/socket",
  ATTACHMENT_URL: "https://files.example.org",
  IMAGE_SERVER_CDN: "https://pictures.example.org/",
  TAVORA_ASSETS_URL: "https://assets.example.org",
  POLICY_URL: "https://www.example.org/",
  WEB_CLIENT_URL: "https://app.example.org/",
  PDF_VIEWER_URL: "https://viewer.example.org/?url=",
  SEARCH_APP_ID: "ABCDEFGHIJ",
  SEARCH_KEY: "0123456789abcdef",
  SUPPORT_EMAIL: "help@example.org",
};

afterEach(() => vi.unstubAllEnvs());

// Each row has a title, the settings that replace good ones, and a part of the expected error, or
// undefined if the import must succeed.
test.each([
  ["complete settings", {}, undefined],
  ["a missing address", { ATTACHMENT_URL: "" }, "ATTACHMENT_URL=https://…"],
  ["an unencrypted one", { BASE_URL: "http://api.example.org/" }, "BASE_URL=https://…/"],
])("a deployment with %s", async (_, changed, complaint) => {
  // Imports are cached: without the reset, later cases would get the result of the first.
  vi.resetModules();
  vi.stubEnv("NODE_ENV", "production");
  vi.stubEnv("EXPO_PUBLIC_LOCAL_SERVICE", undefined);
  for (const [name, value] of Object.entries({ ...settings, ...changed }))
    vi.stubEnv(`EXPO_PUBLIC_${name}`, value);
  const built = import("../app.config");
  if (complaint) await expect(built).rejects.toThrow(complaint);
  else await expect(built).resolves.toBeDefined();
});
