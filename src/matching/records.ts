import type { ListDocument, RecordDocument, Resource } from "../core/http";

export interface ProposedMentor {
  mentor_id?: string | number;
  display_name?: string;
  avatar_id?: string;
  position?: string;
  location?: string;
  education?: string;
  user_tasks?: string[];
  user_biography?: string;
  user_skills?: string[];
  match_percentage?: number;
  /** What mentee and mentor answered to the same question. */
  data?:
    | {
        question?: { title?: string; description?: string } | null;
        answers?: { mentee?: ComparedAnswer; mentor?: ComparedAnswer } | null;
      }[]
    | null;
}
export interface ComparedAnswer {
  answer_type?: "choice" | "choices";
  choice?: string | string[];
  choices?: string | string[];
}

export type ProposedMentorsDocument = RecordDocument<{
  respondent_id: string;
  project_id: string;
  /** Only in the answer to a question about one mentor. */
  mentor_id: string;
  potential_matching_users: ProposedMentor[];
}>;

interface FormOption {
  id?: string;
  label?: string;
  isChecked?: boolean;
}

/** A question of the form that mentors fill in. */
export interface FormField {
  id: string;
  /** The question's lasting name. */
  ref?: string;
  title?: string;
  /** "short_text", "long_text", "multiple_choice", or one that the app doesn't know yet. */
  type?: string;
  properties?: {
    description?: string;
    choices?: FormOption[];
    allow_multiple_selection?: boolean;
  };
  validations?: { required?: boolean };
}
export interface FormDefinition {
  fields?: FormField[];
}

/** What was answered to one question of the form. */
export interface SavedAnswer {
  field?: Pick<FormField, "id" | "type" | "ref">;
  type?: "text" | "choice" | "choices";
  text?: string;
  options?: FormOption[];
  choice?: { label?: string };
  choices?: { labels?: string[] };
}

export type MentorProfileDocument = RecordDocument<{
  project_user_id: string;
  project_id: string | number;
  typeform_id: string;
  /** By the field's id: a text, or for each choice whether it was chosen. */
  data: Record<string, string | boolean[]>;
  /** Some versions leave gaps for what wasn't answered. */
  answers: (SavedAnswer | null)[];
  submit_for_review: boolean;
  maximum_matches: string | number;
  minimum_mentee_matches: number;
  maximum_mentee_matches: number;
}>;

/** A mentor as mentees of automated programmes find him; some labels are in both languages. */
export interface MentorOnList {
  mentor_id: string | number;
  display_name: string;
  avatar_id: string;
  mentor_type: string[];
  subject_studied: string[];
  employment_sector: string[];
  interests: string[];
  user_biography: string;
  user_skills: string[];
}
export type MentorRecord = Resource<MentorOnList>;
export type MentorListDocument = ListDocument<MentorOnList>;
