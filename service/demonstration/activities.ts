/*
 * Fills the Lighthouse project with activities, their questions and the runs of two members. Each
 * outline becomes an activity in a category, is attached to the project and gets its questions,
 * and then runs are added for Mia and Sam. The project and both members must exist before
 * `addActivities` is called, because they are looked up by name.
 */
import type { Records } from "../records.ts";
import type { Activity, ProjectUserActivity } from "../resources/programme/activities.ts";
import { at } from "./dates.ts";
import { memberNamed, projectNamed } from "./people.ts";

type Question = string | { ask: string; right: string[]; wrong: string[] };
/**
 * Fields of `Activity` given here replace the defaults in `addActivities`. `mia` is the state of
 * Mia's run, and without it she gets no run for the activity.
 */
type Outline = Partial<Activity> & {
  title: string;
  category: string;
  mia?: ProjectUserActivity["state"];
  ask: Question[];
};

/**
 * Shared by several outlines, but each use adds its own question and answer rows.
 */
const choose: Question = {
  ask: "<p>What belongs in a first e-mail to an employer?</p>",
  right: ["A greeting", "Why you are writing"],
  wrong: ["A joke about the company", "Your life story"],
};

const activities: Outline[] = [
  {
    title: "Interviews",
    category: "Work",
    mia: "completed",
    ask: [choose, "What would you ask the interviewer?"],
  },
  { title: "Your first CV", category: "Work", mia: "started", ask: ["What are you proud of?", choose] },
  { title: "Kind words", category: "Life skills", mia: "rejected", ask: ["How do you disagree politely?"] },
  {
    title: "Planning a week",
    category: "Life skills",
    mia: "flagged",
    ask: ["What takes most of your time?"],
  },
  { title: "Saving money", category: "Life skills", mia: "unstarted", ask: ["What are you saving for?"] },
  {
    title: "A picture of the future",
    category: "Work",
    image_id: "tavora-assets/upload/picture-future.png",
    ask: [choose],
  },
  {
    title: "How others chose",
    category: "Work",
    video_id: "aqz-KE-bpKQ",
    video_type: "youtube",
    ask: ["Whose road is like yours?"],
  },
  {
    title: "A day at sea",
    category: "Work",
    video_id: "76979871",
    video_type: "vimeo",
    ask: ["Would you like it?"],
  },
  ...["Speaking up", "Listening", "Revision that works", "Asking for help"].map((title) => ({
    title,
    category: "Life skills",
    ask: ["What have you tried so far?", choose],
  })),
];

export function addActivities(records: Records): void {
  const project_id = projectNamed(records, "Lighthouse").id;
  const mia = memberNamed(records, "Mia", "Lighthouse");
  const sam = memberNamed(records, "Sam", "Lighthouse");
  // `category`, `mia` and `ask` are taken out here, so that `details` holds nothing but fields of
  // the activity itself.
  for (const { category, mia: state, ask, ...details } of activities) {
    // A category is added the first time its title occurs and found again afterwards, so the
    // outlines in "Work" share one row.
    const { id: categoryId } =
      records.activityCategories.first({ title: category }) ??
      records.activityCategories.add({ title: category });
    // `details` is spread last and so wins over the nulls: "A picture of the future" keeps its
    // `image_id`, "Interviews" gets null.
    const activity = records.activities.add({
      intro: `<p>${details.title}: ten minutes that are worth it.</p>`,
      cover_text: "Take your time, your mentor reads the answers.",
      image_id: null,
      video_id: null,
      video_type: null,
      category_ids: [categoryId],
      ...details,
    });
    records.attachedActivities.add({ project_id, activity_id: activity.id });
    // Questions must come before the runs, because `addRun` reads them back to set the current
    // question and the attempts.
    for (const question of ask) addQuestion(records, activity, question);
    // "unstarted" is also a state and gets a run. The answer contains "hate", the stopword that
    // `addRun` records for a rejected run.
    if (state) addRun(records, activity, mia.id, state, "I would not say that I hate the idea.");
    // Together with Mia's, these fill more than one page for their mentor.
    addRun(records, activity, sam.id, "completed", "I ask somebody who has done it before.");
  }
}

function addQuestion(records: Records, { id: activity_id }: Activity, question: Question): void {
  // A plain string becomes a text question and is wrapped in a paragraph here. The text of a
  // multiple-choice question must bring its own markup.
  if (typeof question === "string") {
    records.activityQuestions.add({ activity_id, text: `<p>${question}</p>`, type_of: "text" });
    return;
  }
  const { id: question_id } = records.activityQuestions.add({
    activity_id,
    text: question.ask,
    type_of: "multiple",
  });
  for (const text of question.right) records.activityAnswers.add({ question_id, text, correct: true });
  for (const text of question.wrong) records.activityAnswers.add({ question_id, text, correct: false });
}

function addRun(
  records: Records,
  activity: Activity,
  project_user_id: number,
  state: ProjectUserActivity["state"],
  answer: string,
): void {
  const questions = records.activityQuestions.where({ activity_id: activity.id });
  // A flagged run counts as completed too, so it gets a completion time two days back.
  const completed = state === "completed" || state === "flagged";
  const run = records.projectUserActivities.add({
    activity_id: activity.id,
    project_user_id,
    state,
    completed,
    completed_at: completed ? at(-2, "17:00") : null,
    current_question_id: questions[0]?.id ?? null,
  });
  // The condition is `completed || rejected` as a whole. A "started" or "unstarted" run gets no
  // attempts, a "rejected" one gets an attempt per question but no completion time.
  // Multiple-choice attempts have null as their answer.
  for (const { id, type_of } of completed || state === "rejected" ? questions : []) {
    records.attemptedQuestions.add({
      project_user_activity_id: run.id,
      question_id: id,
      state: completed ? "completed" : "rejected",
      answer: type_of === "text" ? answer : null,
      stopwords: completed ? "" : "hate",
    });
  }
}
