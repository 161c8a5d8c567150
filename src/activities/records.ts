import type { Resource } from "../core/http";

export type Activity = Resource<{
  title: string;
  intro: string;
  cover_text: string;
  image_id: string;
  video_id: string;
  /** "youtube"; anything else is Vimeo. */
  video_type: string;
  category_ids: (string | number)[];
}>;

/** One mentee's way through one activity; the neighbouring questions are those of the current one. */
export interface Run {
  activity_id: number;
  project_user_id: string | number;
  state: "unstarted" | "started" | "completed" | "rejected" | "flagged";
  completed: boolean;
  completed_at: string | null;
  current_question_id: string | number | null;
  current_question_position: number;
  num_questions: number;
  first_question_id: string | number | null;
  previous_question_id: string | number | null;
  next_question_id: string | number | null;
}

export interface Attempt {
  project_user_activity_id: string | number;
  /** Anything but "completed" and "rejected" is open. */
  state: string;
  answer: string;
  /** Refused words, separated by a comma and a blank. */
  stopwords: string;
}
export type Question = Resource<{
  text: string;
  type_of: "multiple" | "text";
  number_correct_answers: number;
}>;
export type AnswerOption = Resource<{ text: string; correct: boolean }>;

export interface Assignment {
  attachment_id: string;
  attachment_filename: string;
  attachment_content_type: string;
  attachment_size: number;
  created_at: string;
  project_id: string | number;
}
