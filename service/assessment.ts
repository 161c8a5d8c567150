import type { ProjectUser, Records } from "./records.ts";
import type { AssessmentScore } from "./resources/programme/results.ts";
import type { Words } from "./words.ts";

export type Question = { name: string; ask: Words; choices?: Words[] };

/** The questions of the surveys at the beginning and the end of a programme. */
export const selfAssessment: Question[] = [
  {
    name: "future",
    ask: ["How do you feel about your future?", "Sut wyt ti'n teimlo am dy ddyfodol?"],
    choices: [
      ["Curious", "Chwilfrydig"],
      ["Hopeful", "Gobeithiol"],
      ["Worried", "Pryderus"],
    ],
  },
  {
    name: "goal",
    ask: ["What would you like to get out of mentoring?", "Beth hoffet ti ei gael o fentora?"],
  },
];

export const MENTORING_GOAL = "Talk to people I don't know";

/** By question name. */
export type Answers = Record<string, string>;
const usual: Answers = { future: "Curious", goal: MENTORING_GOAL };

/** Calculates the scores of an entry or exit survey in an automated project. */
export function assess(
  records: Records,
  { id }: ProjectUser,
  assessment_type: AssessmentScore["assessment_type"],
  answers: Answers = {},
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
    survey_responses: responses({ ...usual, ...answers }),
  });
}

/** In the language of the answers. */
function responses(answers: Answers): AssessmentScore["survey_responses"] {
  const isWelsh = selfAssessment.some(({ name, choices }) =>
    choices?.some(([, welsh]) => welsh === answers[name]),
  );
  const say = ([english, welsh]: Words) => (isWelsh ? welsh : english);
  return {
    definition: {
      fields: selfAssessment.map(({ name, ask, choices }) => ({
        id: name,
        ref: name,
        type: choices ? "multiple_choice" : "long_text",
        title: say(ask),
        ...(choices && { choices: choices.map((words) => ({ label: say(words) })) }),
      })),
    },
    answers: selfAssessment.map(({ name, choices }) => {
      const text = answers[name] ?? "";
      return { field: { id: name }, ...(choices ? { choice: { label: text } } : { text }) };
    }),
  };
}
