import { expect, test } from "vitest";
import { commonAnswers } from "./commonAnswers";

const both = (mentee: string | string[], mentor: string[]) => ({
  mentee: { answer_type: "choices" as const, choices: mentee },
  mentor: { answer_type: "choices" as const, choices: mentor },
});

test("only equal answers count, in whichever form they come", () => {
  const data = [
    { question: { title: "Hobïau", description: "Hobbies" }, answers: both(["Art", "Music"], ["music"]) },
    { question: undefined, answers: both("x*Celf*Art", ["X*Celf*Art"]) },
    { question: { title: "Nothing in common" }, answers: both(["Art"], ["Music"]) },
    { answers: undefined },
    { question: { title: "In one language" }, answers: both(["Art"], ["Art"]) },
  ];
  expect(commonAnswers({ data }, true)).toEqual([
    { question: "Hobbies", answers: ["Music"] },
    { question: "", answers: ["Art"] },
    { question: "In one language", answers: ["Art"] },
  ]);
  expect(commonAnswers({ data }, false)[0]?.question).toBe("Hobïau");
  expect(commonAnswers({}, true)).toEqual([]);
});
