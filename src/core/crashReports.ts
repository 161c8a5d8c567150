import { Platform } from "react-native";
import { appVersion } from "../platform/appVersion";
import { watchUncaught } from "../platform/uncaught";
import { Config } from "./Config";
import { Abandoned, isFailure } from "./http/failure";
import { included } from "./http/jsonApi";
import { deviceStorage } from "./storage";

const notifyStages = ["production", "beta", "staging", "qa"];
const notifier = { name: "TavoraCommunities", version: "1.0.0", url: Config.WEB_CLIENT_URL };
const payloadVersion = "4";

let user: { id: string; email?: string } | undefined;

/**
 * Parses stack traces of all engines: "at method (file:line:column)", "at file:line:column", "method@file:line:column".
 */
function stackOf(error: Error) {
  return (error.stack ?? "").split("\n").flatMap((line) => {
    const [, before = "", file, lineNumber] = /^(.*?)([^\s@(]+?):(\d+)(?::\d+)?\)?$/.exec(line) ?? [];
    const [, method = ""] = /^\s*(?:at )?(?:async )?([^\s@(]*)/.exec(before) ?? [];
    return file ? [{ method, file, lineNumber: Number(lineNumber) }] : [];
  });
}

function eventFor(reason: unknown, unhandled: boolean) {
  const error = reason instanceof Error ? reason : new Error(String(reason));
  return {
    payloadVersion,
    exceptions: [{ errorClass: error.name, message: error.message, stacktrace: stackOf(error) }],
    unhandled,
    severity: unhandled ? "error" : "warning",
    user,
    app: { version: appVersion ?? undefined, releaseStage: Config.APP_RELEASE_STAGE },
    device: { osName: Platform.OS, osVersion: String(Platform.Version ?? "") },
  };
}

/** Sends an unexpected error to the crash-reporting service. Fire and forget: never throws. */
export function reportProblem(reason: unknown, { unhandled = false } = {}) {
  // biome-ignore lint/suspicious/noConsole: developers should see the error in the console as well
  if (__DEV__) console.error(reason);
  if (!Config.BUG_SNAG_API_KEY || !Config.CRASH_REPORTS_URL) return;
  if (!notifyStages.includes(Config.APP_RELEASE_STAGE)) return;
  const body = JSON.stringify({
    apiKey: Config.BUG_SNAG_API_KEY,
    notifier,
    events: [eventFor(reason, unhandled)],
  });
  const headers = {
    "Content-Type": "application/json",
    "Bugsnag-Api-Key": Config.BUG_SNAG_API_KEY,
    "Bugsnag-Payload-Version": payloadVersion,
  };
  fetch(Config.CRASH_REPORTS_URL, { method: "POST", headers, body }).catch(() => undefined);
}

export function initBugsnag() {
  watchUncaught((reason) => {
    // Failed requests and abandoned actions are expected: they are no bugs, even if nobody caught them.
    const isExpected = isFailure(reason) || reason instanceof Abandoned;
    if (!isExpected) reportProblem(reason, { unhandled: true });
  });
}

/** Attaches the signed-in user's id and e-mail address to later reports. */
export async function setBugsnagMetaData() {
  const session = await deviceStorage.read("USER_DATA");
  const [person] = included(session, "users");
  user = person && { id: String(person.id ?? ""), email: person.attributes?.email };
}

/** Later reports contain no user. */
export function forgetReportedUser() {
  user = undefined;
}
