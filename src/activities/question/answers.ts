import { Strings } from "../../core/texts";
import type { AnswerOption, Attempt, Question } from "../records";

/** The request's format. */
export type Answer = { answer: string } | { answer_ids: string[] };

/** The values of a question's fields. */
export interface Input {
  text: string;
  /** Option ids in the order of selection. */
  ticked: readonly string[];
}

/** One object, as fields are compared by identity. */
export const blank: Input = { text: "", ticked: [] };

interface Asked {
  question: Partial<Question>;
  options: AnswerOption[];
  attempt: Partial<Attempt>;
}

const isCorrect = ({ attributes }: AnswerOption) => attributes?.correct === true;
const idsOf = (options: AnswerOption[]) => options.flatMap(({ id }) => id ?? []);

/**
 * Restores an earlier answer. The server accepts options only if all are correct, so an accepted answer selected
 * exactly the correct ones.
 */
export function inputOf({ question, options, attempt }: Asked): Input {
  const isAnswered = attempt.state === "completed" || attempt.state === "rejected";
  if (!isAnswered) return blank;
  return question.type_of === "multiple"
    ? { text: "", ticked: idsOf(options.filter(isCorrect)) }
    : { ...blank, text: attempt.answer ?? "" };
}

const link = /^(https?):\/\/[^\s$.?#].[^\s]*$/;
export const hasLink = (text: string) => text.split(" ").some((piece) => link.test(piece));

export function stopWordsIn(text: string, stopwords = "") {
  return stopwords.split(", ").some((word) => word !== "" && text.includes(word));
}

export const stopWordMessage = (stopwords: string | undefined) => {
  const { STOP_WARD_ERROR, ERROR } = Strings.ACTIVITIES_SCREEN;
  return `${STOP_WARD_ERROR} '${stopwords ?? ""}' ${ERROR}`;
};

/** The validation error of an answer, in the user's language. */
export function faultOf({ question, options, attempt }: Asked, { text, ticked }: Input): string | undefined {
  const texts = Strings.ACTIVITIES_SCREEN;
  if (question.type_of === "multiple") {
    if (ticked.length === 0) return texts.ERROR_MESSAGE;
    const right = idsOf(options.filter(isCorrect));
    const expected = question.number_correct_answers ?? right.length;
    const isRight = right.length === ticked.length && right.every((id) => ticked.includes(id));
    return isRight && ticked.length === expected ? undefined : texts.ERROR_MESSAGE_2;
  }
  if (!text.trim()) return texts.ERROR_MESSAGE_3;
  if (hasLink(text)) return texts.ERROR_MESSAGE_4;
  const isRefusedAgain = attempt.state === "rejected" && stopWordsIn(text, attempt.stopwords);
  return isRefusedAgain ? stopWordMessage(attempt.stopwords) : undefined;
}

export const answerOf = ({ question }: Asked, { text, ticked }: Input): Answer =>
  question.type_of === "multiple" ? { answer_ids: [...ticked] } : { answer: text };
