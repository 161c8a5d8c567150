import { list, number, type Of, oneOf, record, text } from "../core/incoming";

/** A mentee's self-assessment in percent, taken before and after the programme. */
const assessment_scores = record("assessment_scores", {
  assessment_type: oneOf("entry_self_assessment", "exit_self_assessment"),
  self_awareness: number,
  pathway_insight: number,
  career_readiness: number,
  header: text,
  paragraph_summery: text,
  ending_statement: text,
  survey_responses: record("answers to a survey", {
    definition: record("survey", {
      fields: list(
        record("field of a survey", {
          id: text,
          type: text,
          title: text,
          choices: list(record("option of a survey", { label: text })),
        }),
      ),
    }),
    answers: list(
      record("answer to a survey", {
        field: record("answered field of a survey", { id: text }),
        choice: record("choice in a survey", { label: text }),
        choices: record("choices in a survey", { labels: list(text) }),
        text,
      }),
    ),
  }),
});
export interface SelfAssessment extends Of<typeof assessment_scores> {}

/** A request to leave the programme early or to get another mentor. Staff decide. */
const mentor_change_requests = record("mentor_change_requests", {
  project_user_id: text,
  channel_id: text,
  status: oneOf("pending", "approved", "declined"),
  reason: text,
  moderation_type: oneOf("early_release", "mentor_change"),
});
export interface MentorChangeRequest extends Of<typeof mentor_change_requests> {}

export const profileRecords = { assessment_scores, mentor_change_requests };
