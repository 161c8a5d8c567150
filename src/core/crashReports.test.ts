import { afterEach, expect, test, vi } from "vitest";
import { startApp } from "../testing";
import { Config } from "./Config";
import { initBugsnag, reportProblem, setBugsnagMetaData } from "./crashReports";
import { Abandoned, noReply } from "./http";
import { loseAccess } from "./session/lossOfAccess";
import { deviceStorage } from "./storage";

const configured = { ...Config };
afterEach(() => {
  Object.assign(Config, configured);
  vi.restoreAllMocks();
});

const stack = `TypeError: x is not a function
    at press (address at index.android.bundle:1:2345)
    at https://app.example/index.js:40:7
    at async load (file:///home/app.js:9:1)
save@/var/containers/main.jsbundle:12:3`;

test("a report says who suffered what, where and in which build, and only from the agreed stages", async () => {
  vi.spyOn(console, "error").mockImplementation(() => {});
  const { service, dispatch } = await startApp({ signedInAs: "mia" });
  Object.assign(Config, { BUG_SNAG_API_KEY: "0".repeat(32), CRASH_REPORTS_URL: `${service.url}/crashes` });
  const reports = () => service.requests.filter(({ path }) => path === "crashes");
  await setBugsnagMetaData();
  initBugsnag();

  const happen = (type: string, details: object) =>
    globalThis.dispatchEvent(Object.assign(new Event(type), details));
  // Failed requests that nobody awaited are expected and not reported.
  happen("unhandledrejection", { reason: noReply() });
  happen("unhandledrejection", { reason: new Abandoned("signed out") });
  happen("error", { error: Object.assign(new TypeError("x is not a function"), { stack }) });
  await vi.waitFor(() => expect(reports()).toHaveLength(1));
  expect(reports()[0]?.headers).toMatchObject({ "bugsnag-api-key": "0".repeat(32) });
  expect(reports()[0]?.body).toMatchObject({
    apiKey: "0".repeat(32),
    events: [
      {
        payloadVersion: "4",
        unhandled: true,
        exceptions: [
          {
            errorClass: "TypeError",
            message: "x is not a function",
            stacktrace: [
              { method: "press", file: "index.android.bundle", lineNumber: 1 },
              { method: "", file: "https://app.example/index.js", lineNumber: 40 },
              { method: "load", file: "file:///home/app.js", lineNumber: 9 },
              { method: "save", file: "/var/containers/main.jsbundle", lineNumber: 12 },
            ],
          },
        ],
        app: { releaseStage: "qa" },
        user: { id: expect.any(String), email: "mia@example.org" },
      },
    ],
  });

  Config.APP_RELEASE_STAGE = "development";
  reportProblem(new Error("Only here"));
  Config.APP_RELEASE_STAGE = "production";
  dispatch(loseAccess());
  await vi.waitFor(async () => expect(await deviceStorage.has("USER_DATA")).toBe(false));
  reportProblem("Everywhere");
  await vi.waitFor(() => expect(reports()).toHaveLength(2));
  expect(JSON.stringify(reports()[1]?.body)).toContain("Everywhere");
  expect(JSON.stringify(reports()[1]?.body)).not.toContain("mia@");
});
