import { expect, test } from "vitest";
import { Strings } from "../../core/texts";
import { answerOf, faultOf, hasLink, type Input, inputOf, stopWordsIn } from "./answers";

const option = (id: string, correct: boolean) => ({ id, attributes: { text: id, correct } });
const options = [option("1", true), option("2", false), option("3", true)];
const multiple = { question: { type_of: "multiple", number_correct_answers: 2 }, options, attempt: {} };
const written = { question: { type_of: "text" }, options: [], attempt: {} };
const rejected = {
  ...written,
  attempt: { state: "rejected", answer: "I hate it", stopwords: "hate, stupid" },
};
const { ERROR_MESSAGE, ERROR_MESSAGE_2, ERROR_MESSAGE_3, ERROR_MESSAGE_4 } = Strings.ACTIVITIES_SCREEN;

const ticked = (...ids: string[]): Input => ({ text: "", ticked: ids });
const text = (words: string): Input => ({ text: words, ticked: [] });

test.each([
  ["nothing ticked", multiple, ticked(), ERROR_MESSAGE],
  ["a wrong option", multiple, ticked("1", "2", "3"), ERROR_MESSAGE_2],
  ["a right one missing", multiple, ticked("1"), ERROR_MESSAGE_2],
  ["all that are right", multiple, ticked("3", "1"), undefined],
  [
    "another number than the question expects",
    { ...multiple, question: { type_of: "multiple", number_correct_answers: 3 } },
    ticked("3", "1"),
    ERROR_MESSAGE_2,
  ],
  ["blanks", written, text(" \n"), ERROR_MESSAGE_3],
  ["a link", written, text("see https://example.org now"), ERROR_MESSAGE_4],
  ["a word that was refused", rejected, text("I hated it"), expect.stringContaining("'hate, stupid'")],
  ["other words", rejected, text("I didn't like it"), undefined],
])("%s", (_, asked, input, fault) => {
  expect(faultOf(asked, input)).toEqual(fault);
});

test("links and refused words are found where they stand", () => {
  expect(["http://ab", "a https://x.org b"].map(hasLink)).toEqual([true, true]);
  expect(["https://x", "HTTPS://example.org", "example.org", "a\nhttps://x.org"].map(hasLink)).not.toContain(
    true,
  );
  expect([stopWordsIn("anything", ""), stopWordsIn("Hate", "hate")]).toEqual([false, false]);
});

test("an answer that was given shows again, an open question begins empty", () => {
  expect(inputOf(rejected).text).toBe("I hate it");
  expect(inputOf({ ...multiple, attempt: { state: "completed" } }).ticked).toEqual(["1", "3"]);
  expect(inputOf({ ...written, attempt: { state: "open", answer: "old" } })).toEqual(text(""));
  expect(answerOf(multiple, ticked("3", "1"))).toEqual({ answer_ids: ["3", "1"] });
  expect(answerOf(written, text(" as typed "))).toEqual({ answer: " as typed " });
});
