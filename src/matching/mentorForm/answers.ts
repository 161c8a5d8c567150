import { translations } from "../../core/formatting";
import type { User } from "../../core/project";
import { Strings } from "../../core/texts";
import { toggled } from "../../core/toggled";
import { knownTopics } from "../helpTopics";
import type { FormDefinition, FormField, MentorProfileDocument, SavedAnswer } from "../records";
import {
  fieldsOf,
  mostSkills,
  mostTopics,
  offeredMaximums,
  optionsOf,
  own,
  type Question,
} from "./questions";

/** Answers by question id: a text, or the ids of the selected options. Missing: never answered. */
export type Answers = Readonly<Record<string, string | readonly string[] | undefined>>;

export const textOf = (answers: Answers, id: string) => {
  const answer = answers[id];
  return typeof answer === "string" ? answer : "";
};
const none: readonly string[] = [];
export const ticksIn = (answers: Answers, id: string) => {
  const answer = answers[id];
  return answer === undefined || typeof answer === "string" ? none : answer;
};

/** Saved as it was shown: the whole label, or the text in one of its languages. */
const withLabel = (options: ReturnType<typeof optionsOf>, saved: string) =>
  options.find(({ label }) => label === saved) ??
  options.find(({ label }) => translations(label).includes(saved));

/**
 * The selected options among those that the field has now. The saved flags go by position, so they count only while the
 * options are unchanged; they are the only way to tell equal labels apart.
 */
function tickedBefore(field: FormField, saved: SavedAnswer | null | undefined, marks: unknown) {
  const options = optionsOf(field);
  const before = (saved?.options ?? []).map(({ label }) => label);
  const isUnchanged = options.every(({ label }, place) => label === before[place]);
  if (Array.isArray(marks) && marks.length === options.length && (isUnchanged || !saved)) {
    return options.filter((_, place) => marks[place] === true).map(({ id }) => id);
  }
  const labels = saved?.choices?.labels ?? (saved?.choice?.label ? [saved.choice.label] : []);
  return labels.flatMap((label) => withLabel(options, label)?.id ?? []);
}

/** Converts the saved profile to answers of the current form. */
export function storedAnswers(
  form: FormDefinition | null,
  profile: MentorProfileDocument | null,
  person: Partial<User> = {},
): Answers {
  const { answers: saved = [], data = {}, maximum_matches } = profile?.data?.attributes ?? {};
  const ofForm = fieldsOf(form).map((field) => {
    const answer = saved.find((each) => each?.field?.id === field.id);
    const held = data[field.id];
    if (field.type !== "multiple_choice") {
      return [field.id, answer?.text ?? (typeof held === "string" ? held : undefined)];
    }
    return [field.id, answer || Array.isArray(held) ? tickedBefore(field, answer, held) : undefined];
  });
  return {
    ...Object.fromEntries(ofForm),
    [own.biography]: person.biography ?? "",
    [own.introduction]: person.custom_message ?? "",
    [own.topics]: knownTopics(person.tasks),
    [own.skills]: person.skills ?? [],
    [own.maximum]: Number(maximum_matches) > 0 ? `${maximum_matches}` : (offeredMaximums(profile)[0] ?? ""),
  };
}

/** Questions that allow one option only replace the ticked one. */
export const withTick = ({ allowsSeveral, kind }: Question, ticked: readonly string[], id: string) =>
  allowsSeveral || kind === "topics" || ticked.includes(id) ? toggled(ticked, id) : [id];

export const withSkill = (skills: readonly string[], place: number, skill: string) =>
  Array.from({ length: mostSkills }, (_, each) => (each === place ? skill : (skills[each] ?? "")));

/** The validation message of a question; undefined if the answer is valid. */
export function faultIn({ id, kind, isRequired }: Question, answers: Answers): string | undefined {
  if (!isRequired) return undefined;
  const { SELECT_FOUR_TASKS, CANT_BE_BLANK } = Strings.GENERIC_LANDING_PAGE;
  const { PLEASE_ENTER_TEXT, PLEASE_SELECT_ONE_OPTION } = Strings.VALIDATION_MESSAGES;
  const list = ticksIn(answers, id);
  switch (kind) {
    case "choice":
      return list.length > 0 ? undefined : PLEASE_SELECT_ONE_OPTION;
    case "topics":
      return list.length === mostTopics ? undefined : SELECT_FOUR_TASKS;
    case "skills":
      return list.filter((skill) => skill.trim()).length === mostSkills ? undefined : CANT_BE_BLANK;
    case "maximum":
      return textOf(answers, id) ? undefined : CANT_BE_BLANK;
    default:
      if (id === own.biography || id === own.introduction) {
        return textOf(answers, id) ? undefined : CANT_BE_BLANK;
      }
      return textOf(answers, id).trim() ? undefined : PLEASE_ENTER_TEXT;
  }
}
