import type { ListDocument, RecordDocument, Resource } from "../core/http";
import {
  dictionary,
  either,
  flag,
  list,
  needed,
  number,
  type Of,
  oneOf,
  orNull,
  record,
  text,
} from "../core/incoming";

/** One person's answer to a question that both mentee and mentor were asked. */
const comparedAnswer = record("compared answer", {
  answer_type: oneOf("choice", "choices"),
  choice: either(text, list(text)),
  choices: either(text, list(text)),
});
export interface ComparedAnswer extends Of<typeof comparedAnswer> {}

const proposedMentor = record("proposed mentor", {
  mentor_id: number,
  display_name: text,
  avatar_id: text,
  position: text,
  location: text,
  education: text,
  user_tasks: list(text),
  user_biography: text,
  user_skills: list(text),
  match_percentage: number,
  data: list(
    record("compared question", {
      question: record("question", { title: text, description: text }),
      answers: record("answers", { mentee: comparedAnswer, mentor: comparedAnswer }),
    }),
  ),
});
export interface ProposedMentor extends Of<typeof proposedMentor> {}

const matching_users = record("matching_users", {
  respondent_id: text,
  project_id: text,
  /** Only in the response to a request for one mentor. */
  mentor_id: text,
  potential_matching_users: list(proposedMentor),
});
export type ProposedMentorsDocument = RecordDocument<Of<typeof matching_users>>;

const project_matches = record("project_matches", { channel_id: number });
export type MatchDocument = RecordDocument<Of<typeof project_matches>>;

const formOption = record("option", { id: text, label: text, isChecked: flag });

/** A question of the mentors' form. */
const formField = record("field of a form", {
  id: needed(text),
  /** Stays the same when the form is edited. */
  ref: text,
  title: text,
  /** "short_text", "long_text", "multiple_choice", or a type that the app doesn't support yet. */
  type: text,
  properties: record("properties of a question", {
    description: text,
    choices: list(formOption),
    allow_multiple_selection: flag,
  }),
  validations: record("validations", { required: flag }),
});
export interface FormField extends Of<typeof formField> {}
/** From the form service, whose records have no `type`. */
export const form = record("form", { fields: needed(list(formField)) });
export interface FormDefinition extends Of<typeof form> {}

const savedAnswer = record("answer", {
  field: record("answered field", { id: text, type: text, ref: text }),
  type: oneOf("text", "choice", "choices"),
  text,
  options: list(formOption),
  choice: record("choice", { label: text }),
  choices: record("choices", { labels: list(text) }),
});
export interface SavedAnswer extends Of<typeof savedAnswer> {}

const mentor_profiles = record("mentor_profiles", {
  project_user_id: number,
  project_id: number,
  typeform_id: text,
  /** By field id: a text, or a flag for each option. */
  data: dictionary(either(text, list(flag))),
  /** Some form versions leave null for unanswered questions. */
  answers: list(orNull(savedAnswer)),
  submit_for_review: flag,
  maximum_matches: number,
  minimum_mentee_matches: number,
  maximum_mentee_matches: number,
});
export type MentorProfileDocument = RecordDocument<Of<typeof mentor_profiles>>;

/** A mentor in the directory of an automated programme. Some labels contain both languages. */
const mentor_filters = record("mentor_filters", {
  mentor_id: number,
  display_name: text,
  avatar_id: text,
  mentor_type: list(text),
  subject_studied: list(text),
  employment_sector: list(text),
  interests: list(text),
  user_biography: text,
  user_skills: list(text),
});
export interface MentorOnList extends Of<typeof mentor_filters> {}
export type MentorRecord = Resource<MentorOnList>;
export type MentorListDocument = ListDocument<MentorOnList>;

export const matchingRecords = { matching_users, mentor_filters, mentor_profiles, project_matches };
