/*
 * Defines the mentor's matching form and serves it in an English or a bilingual version. One list
 * of questions feeds both: the route picks the version from the form id, and `field` turns each
 * question into the form service's format. The option lists and `bilingual` are exported because
 * labels are later compared as text, so both sides must build them the same way.
 */
import { refuse } from "../../api/refusal.ts";
import type { Routes } from "../../api/routes.ts";
import type { Words } from "../../words.ts";

/**
 * `choices` decides the kind of field. `long` matters only without it, and `several` only with it.
 */
type Question = {
  ref: string;
  title: Words;
  long?: boolean;
  optional?: boolean;
  several?: boolean;
  choices?: Words[];
};

/**
 * In every list, a pair is English first, then Welsh. `field` and `bilingual` rely on that order.
 */
export const jobs: Words[] = [
  ["Engineer", "Peiriannydd"],
  ["Nurse", "Nyrs"],
  ["Teacher", "Athro"],
  ["Designer", "Dylunydd"],
];
/**
 * The order matters beyond the form: the first three are the mentee's hobbies when offers are
 * compared, so moving an entry changes match percentages.
 */
export const hobbies: Words[] = [
  ["Sport", "Chwaraeon"],
  ["Music", "Cerddoriaeth"],
  ["Reading", "Darllen"],
  ["Cooking", "Coginio"],
];

/**
 * A choice's id contains its index, so Biology is "subjects-1". Inserting an entry before others
 * changes their ids.
 */
export const subjects: Words[] = [
  ["Maths", "Mathemateg"],
  ["Biology", "Bioleg"],
  ["Art", "Celf"],
  ["History", "Hanes"],
];
export const sectors: Words[] = [
  ["Health", "Iechyd"],
  ["Education", "Addysg"],
  ["Technology", "Technoleg"],
];

/** The questions of the matching profile. The app and the mentor list rely on some of the refs. */
const questions: Question[] = [
  { ref: "name", title: ["What is your name?", "Beth yw eich enw?"] },
  { ref: "education", title: ["What did you study?", "Beth wnaethoch chi ei astudio?"], optional: true },
  { ref: "location", title: ["Where do you live?", "Ble rydych chi'n byw?"] },
  {
    ref: "position",
    title: ["What do you do?", "Beth yw eich gwaith?"],
    choices: jobs,
  },
  {
    ref: "subjects",
    title: ["Which subjects did you enjoy?", "Pa bynciau oeddech chi'n eu mwynhau?"],
    several: true,
    choices: subjects,
  },
  {
    ref: "sector",
    title: ["In which sector do you work?", "Ym mha sector rydych chi'n gweithio?"],
    several: true,
    choices: sectors,
  },
  {
    ref: "interests",
    title: ["What do you like to do?", "Beth rydych chi'n hoffi ei wneud?"],
    several: true,
    choices: hobbies,
  },
  {
    ref: "about",
    title: ["What would you like your mentee to know?", "Beth hoffech chi i'ch mentorai ei wybod?"],
    long: true,
  },
];

/**
 * These two ids are the only ones the route accepts. The second one switches on the Welsh titles
 * and the labels with both languages.
 */
export const MENTOR_FORM = "mentorform";
export const BILINGUAL_MENTOR_FORM = "mentorformdy";

/** A label with both languages, separated by "*". The app shows the second or the third part. */
export const bilingual = ([english, welsh]: Words) => `label*${welsh}*${english}`;

export const mentorForm: Routes = {
  // Comes from a form service, so it isn't a JSON:API document.
  "GET get_form/:form": (request) => {
    const form = request.param("form");
    if (form !== MENTOR_FORM && form !== BILINGUAL_MENTOR_FORM) return refuse(404, "Form not found");
    return Response.json({
      id: form,
      fields: questions.map((each) => field(each, form === BILINGUAL_MENTOR_FORM)),
    });
  },
};

/**
 * Builds one field. In the bilingual form the title is Welsh with the English text as its
 * description, and a choice reads "label*Nyrs*Nurse". In the English form the description is empty
 * and the label is just "Nurse". A question is required unless marked `optional`.
 */
function field({ ref, title, long, optional, several = false, choices }: Question, inBoth: boolean) {
  const [english, welsh] = title;
  return {
    id: `field-${ref}`,
    ref,
    title: inBoth ? welsh : english,
    type: choices ? "multiple_choice" : long ? "long_text" : "short_text",
    properties: {
      description: inBoth ? english : "",
      ...(choices && {
        choices: choices.map((words, index) => ({
          id: `${ref}-${index}`,
          label: inBoth ? bilingual(words) : words[0],
        })),
        allow_multiple_selection: several,
      }),
    },
    validations: { required: !optional },
  };
}
