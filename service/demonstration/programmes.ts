/*
 * Brings mentees of the automated projects to different points of their programme, and adds
 * requests to leave early and the landing page of Crossroads. The members must exist already, with
 * the exit survey state that people.ts gives them, as this decides about the second
 * self-assessment. Zoe gets her extras after the loop, once her goals have begun.
 */
import { assess, MENTORING_GOAL } from "../assessment.ts";
import { DAY, mondayOf } from "../clock.ts";
import { beginGoals } from "../programme.ts";
import type { Records } from "../records.ts";
import { at } from "./dates.ts";
import { memberNamed, projectNamed } from "./people.ts";

/** Each mentee's progress, as the number of completed steps per goal. */
const progress: [firstName: string, project: string, doneSteps: number][] = [
  ["Zoe", "Orchard", 2],
  ["Gwen", "Meadow", 1],
  ["Ella", "Harvest", 3],
  ["Eva", "Harvest", 4],
  ["Theo", "Harvest", 4],
  ["Tom", "Harvest", Number.POSITIVE_INFINITY],
  ["Kit", "Harvest", Number.POSITIVE_INFINITY],
];

/** Goals, moods, self-assessments and requests of the automated projects. */
export function addProgrammes(records: Records): void {
  // Infinity stands for everything done: it is larger than any number of steps, so the list
  // needn't know how many there are.
  for (const [firstName, project, doneSteps] of progress) {
    const member = memberNamed(records, firstName, project);
    member.my_mentoring_goal = MENTORING_GOAL;
    // moods() is called anew for each mentee, so no two of them share one object.
    beginGoals(records, member, doneSteps, moods());
    assess(records, member, "entry_self_assessment");
    // Applies to Tom, Kit and Theo. Eva has as many steps done as Theo, but her exit survey is
    // still open, so she gets the entry assessment only.
    if (member.exit_survey_state === "completed") assess(records, member, "exit_self_assessment");
  }
  const zoe = memberNamed(records, "Zoe", "Orchard");
  records.dashboardDetails.add({
    project_user_id: zoe.id,
    show_badge: true,
    show_goal_unlocked: true,
    goals_seen_on: records.clock.day(),
    check_in_buddy_message: "<p>You have checked in <b>twice</b> this week. Well done!</p>",
  });
  // Takes the first of Zoe's goal actions, and both notes are attached to it. If she had none,
  // firstStep would be undefined and the notes would get 0 as the id.
  const [firstStep] = records.projectUserGoalActions.where({ project_user_id: zoe.id });
  for (const notes of ["It was easier than I thought.", "Next time I will smile first."]) {
    records.goalNotes.add({
      notes,
      created_at: at(-2, "18:00"),
      deleted_at: null,
      project_user_goal_action_id: firstStep?.id ?? 0,
      project_user_id: zoe.id,
    });
  }

  // One request for each of the three states: declined, pending and approved.
  for (const [firstName, project, status] of [
    ["Sam", "Lighthouse", "declined"],
    ["Zoe", "Orchard", "pending"],
    ["Eva", "Harvest", "approved"],
  ] as const) {
    records.mentorChangeRequests.add({
      project_user_id: memberNamed(records, firstName, project).id,
      channel_id: null,
      status,
      reason: "I am moving away.",
      moderation_type: "early_release",
    });
  }

  // The event is a week ahead and lasts 90 minutes. Its end is made by replacing "13:30" in this
  // text, so a new start time must be changed there too; otherwise nothing is replaced and the
  // event ends when it starts.
  const start = at(7, "13:30");
  records.connectionLandingPages.add({
    project_id: projectNamed(records, "Crossroads").id,
    replacement_text: "Here is what's new",
    story_title: "From the harbour to the lab",
    story_introduction: "Gwen tells how she found her way.",
    story_description: "<p>It began with a broken boat and a <b>good question</b>.</p>",
    video_id: "aqz-KE-bpKQ",
    video_type: "youtube",
    event_title: "Meet an engineer",
    event_description: "Bring your questions, we bring the biscuits.",
    event_start_time: start,
    event_end_time: start.replace("13:30", "15:00"),
    event_registration_link: "www.example.org/register",
  });
}

/** Two check-ins in each of the last three weeks, and two in this week from its second day on. */
function moods(): Record<string, number> {
  const monday = mondayOf(Date.now());
  // Offsets count in days from this week's Monday: -21, -14 and -7 are Mondays, -18, -11 and -4
  // Thursdays.
  const before = [-21, -18, -14, -11, -7, -4].map((offset) => monday + offset * DAY);
  // Adds yesterday and today, both at midnight. On a Monday yesterday still belongs to last week,
  // which then has three check-ins and this week one.
  const times = [...before, Date.parse(at(-1, "00:00")), Date.parse(at(0, "00:00"))];
  // Keys are in seconds, hence the division of the milliseconds. Moods go from 1 to 5 and start
  // again: the eight times get 1, 2, 3, 4, 5, 1, 2, 3, so today's is 3.
  return Object.fromEntries(times.map((time, index) => [time / 1000, (index % 5) + 1]));
}
