import { assess, MENTORING_GOAL } from "../assessment.ts";
import type { ProjectUser, Records } from "../records.ts";
import { at, day } from "./dates.ts";
import { memberNamed, projectNamed } from "./people.ts";

const personal: [title: string, steps: string[]] = [
  MENTORING_GOAL,
  [
    "Say hello to somebody new",
    "Ask a question in class",
    "Make a phone call",
    "Join a club",
    "Give a short talk",
  ],
];
const programme: [title: string, steps: string[]][] = [
  ["Know my strengths", ["List what I am good at", "Ask a friend", "Pick three", "Use one of them"]],
  ["See the world of work", ["Visit a company", "Talk to an expert"]],
  ["Make a plan", ["Write it down", "Share it with my mentor"]],
];

/** Goals, moods, self-assessments and requests of the automated projects. */
export function addProgrammes(records: Records): void {
  const zoe = memberNamed(records, "Zoe", "Orchard");
  const tom = memberNamed(records, "Tom", "Harvest");
  const eva = memberNamed(records, "Eva", "Harvest");
  addGoals(records, zoe, 2);
  addGoals(records, eva, 4);
  addGoals(records, tom, Number.POSITIVE_INFINITY);
  records.dashboardDetails.add({
    project_user_id: zoe.id,
    show_badge: true,
    show_goal_unlocked: true,
    check_in_buddy_message: "<p>You have checked in <b>twice</b> this week. Well done!</p>",
  });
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

  for (const type of ["entry_self_assessment", "exit_self_assessment"] as const) assess(records, tom, type);
  for (const mentee of [zoe, eva, memberNamed(records, "Gwen", "Meadow")])
    assess(records, mentee, "entry_self_assessment");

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

function addGoals(records: Records, member: ProjectUser, doneSteps: number): void {
  for (const [title, steps] of [personal, ...programme]) {
    const type = title === personal[0] ? "personal" : "mentoring_aim";
    const goal =
      records.goals.all.find(({ details }) => details.title === title) ??
      records.goals.add({ type, details: { title, descrption: `Small steps: ${title.toLowerCase()}.` } });
    records.projectUserGoals.add({
      project_user_id: member.id,
      goal_id: goal.id,
      goal_tracker: type === "personal" ? moods() : {},
      start_date: day(-28),
      end_date: member.ends_on,
    });
    steps.forEach((step, index) => {
      const locked = index > doneSteps + (type === "personal" ? 1 : 0);
      records.projectUserGoalActions.add({
        project_user_id: member.id,
        goal_id: goal.id,
        goal_action_id: actionFor(records, goal.id, step).id,
        unlock_date: locked && doneSteps !== Number.POSITIVE_INFINITY ? day(3) : null,
        is_completed: index < doneSteps,
      });
    });
  }
}

const actionFor = (records: Records, goal_id: number, title: string) =>
  records.goalActions.all.find((action) => action.goal_id === goal_id && action.details.title === title) ??
  records.goalActions.add({
    goal_id,
    details: {
      title,
      description: `<p>${title}. It takes less time than you think.</p>`,
      completion_text: "You did it!",
      "reflection-question-1": "How did it feel?",
      "reflection-question-2": "What would you do differently?",
    },
    description_image_id: "tavora-assets/upload/picture-step.png",
    reflection_image_id: "tavora-assets/upload/picture-mirror.png",
  });

/** Three weeks of moods, two of them in this week as soon as it is two days old. */
function moods(): Record<string, number> {
  const days = [-20, -18, -15, -13, -11, -8, -1, 0];
  return Object.fromEntries(
    days.map((offset, index) => [Date.parse(at(offset, "00:10")) / 1000, (index % 5) + 1]),
  );
}
