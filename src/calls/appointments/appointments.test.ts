import { expect, test } from "vitest";
import { readAnswer } from "./link";

test.each([
  ["42?call=7&state=accept", { answer: "accept", appointmentId: "7" }],
  ["42?call=3D7&state=3Ddecline", { answer: "decline", appointmentId: "7" }],
  ["42", undefined],
  ["abc", undefined],
])("%s", (link, answer) => {
  expect(readAnswer(link)).toEqual(answer);
});
