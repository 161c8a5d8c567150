import { expect, test } from "vitest";
import type { ChannelItem } from "../records";
import { decide, type Situation } from "./decide";
import { readPush } from "./readPush";

const fields = { channel_id: "12", project_id: 42, project_name: "Lighthouse" };
const message = { kind: "message", channelId: 12, projectId: 42, projectName: "Lighthouse" } as const;

test.each([
  ["android", { payload: JSON.stringify(fields) }, message],
  ["android", { payload: '{"template":"earned_badge"}' }, { kind: "badge" }],
  ["android", { payload: "no JSON" }, undefined],
  ["android", {}, undefined],
  ["android", { payload: '{"channel_id":"../12","project_id":42}' }, undefined],
  ["ios", { aps: { alert: { body: JSON.stringify(fields) } } }, message],
  ["ios", { aps: { alert: { body: fields } } }, message],
  ["ios", { aps: { body: JSON.stringify(fields) } }, message],
  ["ios", { template: "earned_badge" }, { kind: "badge" }],
  ["ios", { aps: { alert: "Hello" } }, undefined],
] as const)("a notification on %s with %j says %j", (platform, data, expected) => {
  expect(readPush({ platform, data })).toEqual(expected);
});

const channel: ChannelItem = { channelId: 12, channelName: "Max" };
const tapped: Situation = {
  channels: [channel],
  projectId: "42",
  isActedOn: true,
  isOnline: true,
  mustDoSurvey: false,
  collectsBadges: true,
  isCalling: false,
  hasSwitched: false,
};
const nothing = { step: "nothing" };
const elsewhere = { ...message, channelId: 13 };

test.each([
  ["tapped", message, {}, { step: "open channel", channel }],
  ["only arrived", message, { isActedOn: false }, nothing],
  ["before the conversations are known", message, { channels: null }, nothing],
  [
    "another project was loaded last",
    message,
    { projectId: "43" },
    { step: "say where it came", projectName: "Lighthouse" },
  ],
  ["a survey comes first", message, { mustDoSurvey: true }, { step: "ask for survey" }],
  ["from another project", elsewhere, {}, { step: "switch project" }],
  [
    "from another project, during a call",
    elsewhere,
    { isCalling: true },
    { step: "say where it came", projectName: "Lighthouse" },
  ],
  ["from another project, offline", elsewhere, { isOnline: false }, nothing],
  ["still unknown after the switch", elsewhere, { hasSwitched: true }, nothing],
  ["a badge", { kind: "badge" }, {}, { step: "reload badges", thenShow: true }],
  [
    "a badge that only arrived",
    { kind: "badge" },
    { isActedOn: false },
    { step: "reload badges", thenShow: false },
  ],
  [
    "a badge for a mentor",
    { kind: "badge" },
    { collectsBadges: false },
    { step: "reload badges", thenShow: false },
  ],
  ["nothing readable", undefined, {}, nothing],
] as const)("%s", (_, push, changes, expected) => {
  expect(decide(push, { ...tapped, ...changes })).toEqual(expected);
});
