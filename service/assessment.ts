import type { ProjectUser, Records } from "./records.ts";
import type { AssessmentScore } from "./resources/programme/results.ts";

/** What a person's survey at the beginning or at the end of an automated project says about them. */
export function assess(
  records: Records,
  { id }: ProjectUser,
  assessment_type: AssessmentScore["assessment_type"],
): void {
  if (records.assessmentScores.first({ project_user_id: id, assessment_type })) return;
  const isEntry = assessment_type === "entry_self_assessment";
  records.assessmentScores.add({
    project_user_id: id,
    assessment_type,
    self_awareness: isEntry ? 45 : 80,
    pathway_insight: isEntry ? 30 : 75,
    career_readiness: isEntry ? 55 : 90,
    header: isEntry ? "<p>A good place to <b>start</b></p>" : "<p>Look how far you have come</p>",
    paragraph_summery: isEntry
      ? "<p>You know what you enjoy, and you ask for help.</p>"
      : "<p>You said it yourself: &quot;I can talk to anybody&quot;.<br>Teachers &amp; friends have noticed, too.</p>",
    ending_statement: isEntry ? null : "<p>Keep going like this. Before you go: thank your mentor.</p>",
    survey_responses: {
      definition: { fields: [future, goal] },
      answers: [
        { field: { id: future.id }, choice: { label: "Curious" } },
        { field: { id: goal.id }, text: MENTORING_GOAL },
      ],
    },
  });
}

export const MENTORING_GOAL = "Talk to people I don't know";

const future = {
  id: "future",
  type: "multiple_choice",
  ref: "future",
  title: "How do you feel about your future?",
  choices: [{ label: "Curious" }, { label: "Worried" }],
};
const goal = {
  id: "goal",
  type: "long_text",
  ref: "goal",
  title: "What would you like to get out of mentoring?",
};
