import { expect, test } from "vitest";
import { Strings } from "../../core/texts";
import type { CallView } from "../call/Call";
import { roomFor } from "./roomFor";
import { statusWords } from "./words";

const { CONNECTING, RECONNECTING } = Strings.CALL_NOTICES;
const { WAITING_FOR_PARTICIPANT, PARTICIPANT_DISCONNECTED } = Strings.CODE_OF_CONDUCT;
const seen: CallView = {
  stage: "joined",
  other: "here",
  picture: { id: "1" },
  isLineBroken: false,
  microphone: true,
  camera: true,
  canEnd: true,
};

test.each<[string, Partial<CallView>]>([
  [CONNECTING, { stage: "connecting" }],
  [RECONNECTING, { stage: "reconnecting" }],
  [WAITING_FOR_PARTICIPANT, { other: "awaited", picture: "none" }],
  [PARTICIPANT_DISCONNECTED, { other: "gone", picture: "off" }],
  [RECONNECTING, { isLineBroken: true }],
  ["Max", { picture: "off" }],
  ["", {}],
])('the screen says "%s"', (words, view) => {
  expect(statusWords({ ...seen, ...view }, { channelId: 1, channelName: "Max Moor" })).toBe(words);
});

test("the small window has the larger part of the screen beside the field that is typed in", () => {
  const screen = { top: 40, bottom: 800 };
  expect(roomFor(screen, undefined)).toEqual(screen);
  expect(roomFor(screen, { top: 450, bottom: 500, floor: 500 })).toEqual({ top: 40, bottom: 450 });
  expect(roomFor(screen, { top: 60, bottom: 110, floor: 500 })).toEqual({ top: 110, bottom: 500 });
});
