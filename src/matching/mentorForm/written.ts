import { bilingualLabel } from "../../core/formatting";
import { type RequestBody, requestBody } from "../../core/http";
import type { FormDefinition, FormField, SavedAnswer } from "../records";
import { type Answers, textOf, ticksIn } from "./answers";
import { fieldsOf, optionsOf, own } from "./questions";

// The server expects the answers twice, as a map and as a list. The list differs between the single-page form and the
// one with a page per question.

const marksOf = (field: FormField, answers: Answers) =>
  optionsOf(field).map(({ id }) => ticksIn(answers, field.id).includes(id));

function answerMap(fields: FormField[], answers: Answers) {
  const entries = fields.map((field) => [
    field.id,
    field.type === "multiple_choice" ? marksOf(field, answers) : textOf(answers, field.id),
  ]);
  return Object.fromEntries(entries) as Record<string, string | boolean[]>;
}

function answerTo(field: FormField, answers: Answers, labelOf: (label: string) => string): SavedAnswer {
  const { id, type, ref } = field;
  const asked = { field: { id, type, ref } };
  if (type !== "multiple_choice") return { ...asked, type: "text", text: textOf(answers, id) };
  const marks = marksOf(field, answers);
  const choices = field.properties?.choices ?? [];
  const options = choices.map((choice, place) => ({ ...choice, isChecked: marks[place] === true }));
  const ticked = ticksIn(answers, id).flatMap(
    (each) => optionsOf(field).find((option) => option.id === each) ?? [],
  );
  const labels = ticked.map(({ label }) => labelOf(label));
  return field.properties?.allow_multiple_selection
    ? { ...asked, type: "choices", options, choices: { labels } }
    : { ...asked, type: "choice", options, choice: { label: labels[0] ?? "" } };
}

/**
 * The list for the single-page form: answered fields only, with their positions in the form and the labels as shown.
 */
export function writtenAsShown(form: FormDefinition | null, answers: Answers, isMultilingual: boolean) {
  const fields = fieldsOf(form);
  const labelShown = (label: string) => bilingualLabel(label, isMultilingual);
  const isAnswered = ({ id }: FormField) => answers[id] !== undefined;
  const list = fields.map((field) => (isAnswered(field) ? answerTo(field, answers, labelShown) : null));
  return {
    data: answerMap(fields.filter(isAnswered), answers),
    answers: list.slice(0, list.findLastIndex((answer) => answer !== null) + 1),
  };
}

/** The list for the form with a page per question: all fields, with the labels from the form. */
export function writtenWhole(form: FormDefinition | null, answers: Answers) {
  const fields = fieldsOf(form);
  return {
    data: answerMap(fields, answers),
    answers: fields.map((field) => answerTo(field, answers, (label) => label)),
  };
}

/** The attributes saved in the mentor's user record: all answers that don't belong to the form. */
export const writtenOfPerson = (
  id: string | undefined,
  answers: Answers,
  { hasIntroduction }: { hasIntroduction: boolean },
): RequestBody =>
  requestBody(
    "users",
    {
      skills: ticksIn(answers, own.skills),
      tasks: ticksIn(answers, own.topics),
      biography: textOf(answers, own.biography),
      ...(hasIntroduction && { custom_message: textOf(answers, own.introduction) }),
    },
    id,
  );
