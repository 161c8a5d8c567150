import type { SelfAssessment } from "../records";

/** A question of the form with its answer: selected options or a text. */
export interface AnsweredQuestion {
  id: string;
  title: string;
  options: { name: string; isChosen: boolean }[];
  text: string;
}

/** The form's questions in order, each with the first answer given to it. */
export function answeredQuestions({
  definition,
  answers = [],
}: SelfAssessment["survey_responses"] = {}): AnsweredQuestion[] {
  return (definition?.fields ?? []).map(({ id = "", type, title = "", choices = [] }) => {
    const answer = answers.find(({ field }) => field?.id === id);
    const chosen = answer?.choices ? (answer.choices.labels ?? []) : [answer?.choice?.label];
    const options = type === "multiple_choice" ? choices : [];
    return {
      id,
      title,
      options: options.map(({ label = "" }) => ({ name: label, isChosen: chosen.includes(label) })),
      text: answer?.text ?? "",
    };
  });
}
