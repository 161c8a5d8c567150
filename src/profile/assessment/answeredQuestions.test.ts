import { expect, test } from "vitest";
import { answeredQuestions } from "./answeredQuestions";

const choices = ["Calm", "Curious"].map((label) => ({ label }));
const fields = [
  { id: "a", type: "multiple_choice", title: "One", choices },
  { id: "b", type: "multiple_choice", title: "Some", choices },
  { id: "c", type: "multiple_choice", title: "None", choices },
  { id: "d", type: "long_text", title: "Written" },
];
const answers = [
  { field: { id: "d" }, text: "In my words" },
  { field: { id: "b" }, choices: { labels: ["Calm", "Curious"] } },
  { field: { id: "a" }, choice: { label: "Curious" } },
  { field: { id: "a" }, choice: { label: "Calm" } },
];

test("each question has its own answer, picked or written", () => {
  const questions = answeredQuestions({ definition: { fields }, answers });
  const chosen = questions.map(({ options }) =>
    options.filter(({ isChosen }) => isChosen).map(({ name }) => name),
  );
  expect(chosen).toEqual([["Curious"], ["Calm", "Curious"], [], []]);
  expect(questions.map(({ text }) => text)).toEqual(["", "", "", "In my words"]);
  expect(answeredQuestions()).toEqual([]);
});
