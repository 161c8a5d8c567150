/*
 * Measures how long the app takes to become usable and judges it by ratios, since absolute times
 * depend on the machine. Each test hands two kinds of start to medianPair, gets one time for each
 * and divides them. The ratios have a limit; the plain milliseconds are reported without one.
 */
import { signedInStorage } from "../../e2e/support/signedInStorage.ts";
import { test } from "../../e2e/support/test.ts";
import { startService } from "../../service/index.ts";
import { figure, medianPair } from "./figure.ts";
import { phoneWithMessages } from "./savedConversation.ts";
import { startTime } from "./startTime.ts";

const home = "[aria-label=menu]";

/** Progress rings of the goals on a mentee's dashboard */
const dashboard = "[role=progressbar][aria-valuenow]";

test("start with a stored session", async ({ browser, service }) => {
  // Serves a second web build from a service of its own, which this test has to close itself.
  const almostEmpty = await startService({ webBuild: process.env.EMPTY_BUILD });
  // Without a new badge, whose celebration would cover the dashboard.
  for (const details of service.records.dashboardDetails.all) details.show_badge = false;
  const storage = await signedInStorage(service.url, "zoe");
  const [app, empty] = await medianPair(
    21,
    () => startTime(browser, { service, storage, landmark: dashboard }),
    () => startTime(browser, { service: almostEmpty, landmark: "[role=heading]" }),
  );
  await almostEmpty.close();
  figure({ name: "Start with a stored session", value: app, unit: "ms" });
  figure({ name: "Start of an almost empty app", value: empty, unit: "ms" });
  // With 900 ms against 500 ms the figure is 1.8, within the limit of 2.
  figure({ name: "Start against the almost empty app", value: app / empty, unit: "×", atMost: 2 });
});

test("start with a long conversation", async ({ browser, service }) => {
  // Both starts run against one service and wait for the same landmark, so the ratio shows the
  // cost of the longer conversation.
  const few = await phoneWithMessages(service, 50);
  const many = await phoneWithMessages(service, 5_000);
  const [long, short] = await medianPair(
    9,
    () => startTime(browser, { service, storage: many, landmark: home }),
    () => startTime(browser, { service, storage: few, landmark: home }),
  );
  figure({ name: "Start with 5,000 saved messages against 50", value: long / short, unit: "×", atMost: 1.3 });
});
