import { ENUM_CONSTANT } from "../../core/ENUM_CONSTANT";
import { bilingualLabel } from "../../core/formatting";
import { Strings } from "../../core/texts";
import { helpTopics, topicName } from "../helpTopics";
import type { FormDefinition, FormField, MentorProfileDocument } from "../records";

/** An answer that can be ticked. */
interface Option {
  /** What stands for it among the answers. */
  id: string;
  /** In the user's language. */
  name: string;
}

/** One question as both ways of writing the profile ask it: from the form, or one of those that belong to every mentor. */
export interface Question {
  id: string;
  kind: "line" | "text" | "choice" | "topics" | "skills" | "maximum";
  title: string;
  /** More about the question, below its title. */
  detail?: string;
  /** What stands in the empty field. */
  placeholder?: string;
  isRequired: boolean;
  allowsSeveral?: boolean;
  options: Option[];
}

/** The questions that every mentor answers besides the form. */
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

/** The fields of a form that have an id of their own, which is what answers go by. */
export function fieldsOf(form: FormDefinition | null): FormField[] {
  const taken = new Set(ownIds);
  return (form?.fields ?? []).filter(({ id }) => id && !taken.has(id) && taken.add(id));
}

/** The labels that a field offers, by what stands for them: two options may have the same label. */
export function optionsOf({ properties }: FormField) {
  const choices = properties?.choices ?? [];
  const isFirst = (id: string | undefined, place: number) =>
    choices.findIndex((each) => each.id === id) === place;
  return choices.map(({ id, label = "" }, place) => ({
    // No form service uses such an id, so that it can't be another option's.
    id: id && isFirst(id, place) ? id : `#${place}`,
    label,
  }));
}

const kinds: Record<string, Question["kind"] | undefined> = {
  short_text: "line",
  long_text: "text",
  multiple_choice: "choice",
};

// The two fields of which Welsh forms know the names.
const welshPlaceholders: Record<string, string | undefined> = { education: "Addysg", location: "Lleoliad" };

/** The form's questions, without those of a kind that the app can't ask. */
export function formQuestions(form: FormDefinition | null, isMultilingual: boolean): Question[] {
  const isEnglish = Strings.getLanguage() === "en";
  return fieldsOf(form).flatMap((field) => {
    const kind = kinds[field.type ?? ""];
    if (!kind) return [];
    const { id, ref = "", title = "", properties, validations } = field;
    const { description, allow_multiple_selection } = properties ?? {};
    const options = optionsOf(field).map((option) => ({ id: option.id, name: bilingualLabel(option.label) }));
    const named = options.filter(({ name }) => name.trim());
    return {
      id,
      kind,
      // Bilingual forms have the English question in its description.
      title: (isMultilingual && isEnglish && description) || title,
      detail: isMultilingual ? undefined : description || undefined,
      placeholder: (!isEnglish && welshPlaceholders[ref]) || ref,
      // Where nothing can be ticked, nobody must be kept from going on.
      isRequired: validations?.required === true && (kind !== "choice" || named.length > 0),
      allowsSeveral: allow_multiple_selection === true,
      options: named,
    };
  });
}

/** How many mentees a mentor may take: every number from the smallest to the largest. */
export function offeredMaximums(profile: MentorProfileDocument | null): string[] {
  const { minimum_mentee_matches: from, maximum_mentee_matches: to } = profile?.data?.attributes ?? {};
  if (typeof from !== "number" || typeof to !== "number") return [];
  return Array.from({ length: Math.max(0, to - from + 1) }, (_, place) => `${from + place}`);
}

/** The mentor's own questions, in their order. */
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
