import type { Resource } from "../core/http";

export interface Activity {
  title: string;
  /** HTML. */
  intro: string;
  cover_text: string;
  image_id: string;
  video_id: string;
  /** "youtube"; anything else is Vimeo. */
  video_type: string;
  category_ids: (string | number)[];
}

/** One mentee's way through one activity; the neighbouring questions are those of the current one. */
export interface Run {
  activity_id: number;
  project_user_id: string | number;
  /** "unstarted", "started", "completed", "rejected", "flagged". */
  state: string;
  completed: boolean;
  completed_at: string;
  current_question_id: string | number;
  current_question_position: number;
  num_questions: number;
  first_question_id: string | number;
  previous_question_id: string | number;
  next_question_id: string | number;
}

/** What was answered to one question of a run. */
export interface Attempt {
  /** Anything but "completed" and "rejected" is open. */
  state: string;
  answer: string;
  /** Refused words, separated by a comma and a blank. */
  stopwords: string;
}

export interface Question {
  /** HTML. */
  text: string;
  /** "multiple" is answered by ticking options, anything else in writing. */
  type_of: string;
  number_correct_answers: number;
}
export type AnswerOption = Resource<{ text: string; correct: boolean }>;

export interface Assignment {
  attachment_id: string;
  attachment_filename: string;
  attachment_content_type: string;
  attachment_size: number;
  created_at: string;
  project_id: string | number;
}
