import { expect, test } from "vitest";
import { Strings } from "../../core/texts";
import { faultOf, useOf } from "./editorForm";

const { VALIDATION_MESSAGES: said } = Strings;
const nothing = { topicId: "", name: " ", text: "\n", isActive: true };
const named = { ...nothing, name: "Exams" };

test.each([
  ["a new topic", { route: "topics" }, said.ENTER_TOPIC_NAME, said.ENTER_TOPIC_DESCRIPTION],
  ["a topic", { route: "topics", canUpdate: true }, said.EMPTY_TOPIC_ERROR, said.DESCRIPTION_ERROR],
  ["a new thread", { route: "threads" }, said.EMPTY_TOPIC_ERROR, said.EMPTY_TOPIC_ERROR],
  ["a thread in a topic", { route: "threadToTopic" }, said.ENTER_THREAD_NAME, said.ENTER_THREAD_POST],
  ["a thread's name", { route: "threads", canUpdate: true }, said.ENTER_THREAD_NAME, undefined],
] as const)("the form for %s names the first field that holds only blanks", (_, params, empty, withName) => {
  const use = useOf(params);
  expect(faultOf(use, nothing)?.text).toBe(empty);
  expect(faultOf(use, named)?.text).toBe(withName);
  expect(faultOf(use, { ...named, topicId: "1", text: "All about them" })).toBeUndefined();
});
