/*
 * Sets up the goals and steps of one member from the fixed lists below. Goals and their actions
 * are shared: they are looked up by title and created only when missing. The member's own rows,
 * which hold progress and unlock dates, refer to them by id. Those rows are added without a
 * look-up, so a second call for the same member would add a second set.
 */
import { MENTORING_GOAL } from "./assessment.ts";
import type { ProjectUser, Records } from "./records.ts";

/**
 * Kept apart from the topics because it gets the moods and one more open step.
 */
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
const topics: [title: string, steps: string[]][] = [
  ["Know my strengths", ["List what I am good at", "Ask a friend", "Pick three", "Use one of them"]],
  ["See the world of work", ["Visit a company", "Talk to an expert"]],
  ["Make a plan", ["Write it down", "Share it with my mentor"]],
];

/** Creates a mentee's goals in an automated programme. Steps after the next one unlock some days later. */
export function beginGoals(
  records: Records,
  member: ProjectUser,
  doneSteps = 0,
  moods: Record<string, number> = {},
): void {
  const { clock } = records;
  for (const [title, steps] of [personal, ...topics]) {
    // The title decides the type, so no topic may share the personal goal's title.
    const type = title === personal[0] ? "personal" : "mentoring_aim";
    const goal =
      records.goals.all.find(({ details }) => details.title === title) ??
      records.goals.add({ type, details: { title, descrption: `Small steps: ${title.toLowerCase()}.` } });
    // The member's link to the shared goal. Moods are recorded for the personal goal alone.
    records.projectUserGoals.add({
      project_user_id: member.id,
      goal_id: goal.id,
      goal_tracker: type === "personal" ? moods : {},
      start_date: member.created_at.slice(0, 10),
      end_date: member.ends_on,
    });
    steps.forEach((step, index) => {
      // With no steps done, the personal goal has its first two steps open and a topic just its
      // first. With two done, indexes 0 to 3 and 0 to 2 are open.
      const locked = index > doneSteps + (type === "personal" ? 1 : 0);
      records.projectUserGoalActions.add({
        project_user_id: member.id,
        goal_id: goal.id,
        goal_action_id: actionFor(records, goal.id, step).id,
        unlock_date: locked ? clock.day(3) : null,
        is_completed: index < doneSteps,
      });
    });
  }
}

/**
 * Searches within the goal, so equal step titles under different goals remain separate actions.
 */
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
