import { ENUM_CONSTANT } from "../../core/ENUM_CONSTANT";
import { bilingualLabel } from "../../core/formatting";
import { Strings } from "../../core/texts";
import { helpTopics, topicName } from "../helpTopics";
import type { FormDefinition, FormField, MentorProfileDocument } from "../records";

interface Option {
  /** The value stored in the answers. */
  id: string;
  /** In the user's language. */
  name: string;
}

/** A question of the matching profile, from the project's form or one of those that every mentor answers. */
export interface Question {
  id: string;
  kind: "line" | "text" | "choice" | "topics" | "skills" | "maximum";
  title: string;
  /** Description below the title. */
  detail?: string;
  placeholder?: string;
  isRequired: boolean;
  allowsSeveral?: boolean;
  options: Option[];
}

/** Ids of the questions that every mentor answers in addition to the form. */
export const own = {
  biography: ENUM_CONSTANT.short_biography,
  introduction: ENUM_CONSTANT.intro_message_mentor,
  topics: ENUM_CONSTANT.select_four,
  skills: ENUM_CONSTANT.skills,
  maximum: ENUM_CONSTANT.max_matches,
} as const;
const ownIds = new Set<string>(Object.values(own));

export const mostTopics = 4;
export const mostSkills = 3;
export const longestText = 2000;

/** Fields without an id are left out: answers are stored by id. */
export function fieldsOf(form: FormDefinition | null): FormField[] {
  const taken = new Set(ownIds);
  return (form?.fields ?? []).filter(({ id }) => id && !taken.has(id) && taken.add(id));
}

/** The options of a field with unique ids, as two options may have the same label. */
export function optionsOf({ properties }: FormField) {
  const choices = properties?.choices ?? [];
  const isFirst = (id: string | undefined, place: number) =>
    choices.findIndex((each) => each.id === id) === place;
  return choices.map(({ id, label = "" }, place) => ({
    // Fallback for a missing or duplicate id. "#" can't clash: no form service uses it in ids.
    id: id && isFirst(id, place) ? id : `#${place}`,
    label,
  }));
}

const kinds: Record<string, Question["kind"] | undefined> = {
  short_text: "line",
  long_text: "text",
  multiple_choice: "choice",
};

// Welsh forms have translated names for these two fields only.
const welshPlaceholders: Record<string, string | undefined> = { education: "Addysg", location: "Lleoliad" };

/** The form's questions, without unsupported types. */
export function formQuestions(form: FormDefinition | null, isMultilingual: boolean): Question[] {
  const isEnglish = Strings.getLanguage() === "en";
  return fieldsOf(form).flatMap((field) => {
    const kind = kinds[field.type ?? ""];
    if (!kind) return [];
    const { id, ref = "", title = "", properties, validations } = field;
    const { description, allow_multiple_selection } = properties ?? {};
    const options = optionsOf(field).map(({ id, label }) => ({
      id,
      name: bilingualLabel(label, isMultilingual),
    }));
    const named = options.filter(({ name }) => name.trim());
    return {
      id,
      kind,
      // Bilingual forms have the English question in the description field.
      title: (isMultilingual && isEnglish && description) || title,
      detail: isMultilingual ? undefined : description || undefined,
      placeholder: (!isEnglish && welshPlaceholders[ref]) || ref,
      // A required choice without options would block the form.
      isRequired: validations?.required === true && (kind !== "choice" || named.length > 0),
      allowsSeveral: allow_multiple_selection === true,
      options: named,
    };
  });
}

/** The options for how many mentees a mentor can take: all numbers from the minimum to the maximum. */
export function offeredMaximums(profile: MentorProfileDocument | null): string[] {
  const { minimum_mentee_matches: from, maximum_mentee_matches: to } = profile?.data?.attributes ?? {};
  if (typeof from !== "number" || typeof to !== "number") return [];
  return Array.from({ length: Math.max(0, to - from + 1) }, (_, place) => `${from + place}`);
}

/** The questions that every mentor answers in addition to the form. */
export function ownQuestions(profile: MentorProfileDocument | null): Question[] {
  const { SHORT_BIO, INTRO_MESSAGE_MENTOR, QUESTION, QUESTION_2, MAXIMUM_MACHES } =
    Strings.GENERIC_LANDING_PAGE;
  const topics = helpTopics.map((topic) => ({ id: topic, name: topicName(topic) }));
  const maximums = offeredMaximums(profile).map((number) => ({ id: number, name: number }));
  const asked = { isRequired: true, options: [] };
  return [
    { ...asked, id: own.biography, kind: "text", title: SHORT_BIO.trim() },
    { ...asked, id: own.introduction, kind: "text", title: INTRO_MESSAGE_MENTOR },
    { ...asked, id: own.topics, kind: "topics", title: QUESTION, options: topics },
    { ...asked, id: own.skills, kind: "skills", title: QUESTION_2 },
    {
      ...asked,
      id: own.maximum,
      kind: "maximum",
      title: MAXIMUM_MACHES,
      options: maximums,
      isRequired: maximums.length > 0,
    },
  ];
}
