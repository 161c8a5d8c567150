import { Endpoints } from "../core/Endpoints";
import { Abandoned, ApiClient, type ListDocument, type Reply } from "../core/http";
import type { Declared } from "../core/incoming";
import { remoteList } from "../core/lists";
import { remoteAction } from "../core/remote";
import type { Goal, GoalStep } from "./records";

/** The definition of a goal or step comes as a separate included record. Copies it into the row itself. */
function withDefinitions<Attributes extends Declared>(
  reply: Reply<ListDocument<Attributes>>,
  link: keyof Attributes,
): Reply<ListDocument<Attributes>> {
  const definitions = reply.data.included?.filter(({ type }) => type !== "projects");
  const data = reply.data.data?.map((record) => {
    const id = String(record.attributes?.[link]);
    const definition = definitions?.find((candidate) => String(candidate.id) === id)?.attributes;
    return { ...record, attributes: Object.assign({}, record.attributes, { definition }) };
  });
  return { ...reply, data: { ...reply.data, data } };
}

/** Without an id the server would return somebody else's records. */
export function ofMember(projectUserId: string): string {
  if (!projectUserId) throw new Abandoned("Nobody is known whose records to ask for");
  return `?filter[project_user_id]=${encodeURIComponent(projectUserId)}`;
}

const steps = async (projectUserId: string, which: string) =>
  withDefinitions(
    await ApiClient.httpGet<ListDocument<GoalStep>>(
      `${Endpoints.PROJECT_USER_GOAL_ACTIONS}${ofMember(projectUserId)}&${which}`,
    ),
    "goal_action_id",
  );

export const getPersonalGoalsDetails = remoteList("GET_PERSONAL_GOALS_DATA", {
  call: (projectUserId: string) => steps(projectUserId, "filter[goal_type]=personal"),
});

/** A member's personal goal, as a list with one row. Also loads the member, for `useRecord("project_users", id)`. */
export const getPersonalGoal = remoteList("GET_PERSONAL_GOAL", {
  call: async (projectUserId: string) =>
    ApiClient.httpGet<ListDocument<Goal>>(
      `${Endpoints.PROJECT_USER_GOALS}${ofMember(projectUserId)}&filter[goal_type]=personal` +
        "&include=project_user&fields[project_users]=my_mentoring_goal,last_active_at",
    ),
});

/** A member's programme goals, called "mentoring topics" in the app. Also loads the project with its aim. */
export const getProgrammeGoalsDetails = remoteList("GET_PROGRAMME_GOALS_DATA", {
  call: async (projectUserId: string) =>
    withDefinitions(
      await ApiClient.httpGet<ListDocument<Goal>>(
        `${Endpoints.PROJECT_USER_GOALS}${ofMember(projectUserId)}&filter[goal_type]=mentoring_aim` +
          "&include=project,goal&fields[projects]=mentoring_aim",
      ),
      "goal_id",
    ),
});

/** One goal of a member, loaded directly and not into a list. */
export const getPersonalProgrammeGoalsDetails = remoteAction("GET_PERSONAL_PROGRAMME_GOALS_DATA", {
  call: async ({ projectUserId, goalId }: { projectUserId: string; goalId: string }) =>
    ApiClient.httpGet<ListDocument<Goal>>(
      `${Endpoints.PROJECT_USER_GOALS}${ofMember(projectUserId)}&filter[goal_id]=${encodeURIComponent(goalId)}`,
    ),
  types: {
    request: "GET_PERSONAL_GOALS_DATA_REQUEST",
    success: "GET_PERSONAL_PROGRAMME_GOALS_DATA_NO_UPDATE_SUCCESS",
    fail: "GET_PERSONAL_GOALS_DATA_FAIL",
  },
});

/** The tasks of a programme goal. */
export const getGoalSteps = remoteList("GET_GOAL_STEPS", {
  call: ({ projectUserId, goalId }: { projectUserId: string; goalId: string }) =>
    steps(projectUserId, `filter[goal_id]=${encodeURIComponent(goalId)}`),
});
