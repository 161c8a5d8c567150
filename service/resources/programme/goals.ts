/*
 * Serves a member's goals and the steps towards them, and records moods. A goal's progress isn't
 * stored but derived from the member's steps whenever the goal is sent. Both lists share one
 * filter, by type or by single goal. A mood is written inside the callback given to checkIn, which
 * needs to see the records before and after it to decide about the weekly badge.
 */
import { pick, type Resource, resource, unique } from "../../api/documents.ts";
import type { ApiRequest } from "../../api/request.ts";
import { paged, type Routes } from "../../api/routes.ts";
import type { Records } from "../../records.ts";
import { checkIn } from "./dashboards.ts";

export type Goal = {
  id: number;
  type: "personal" | "mentoring_aim";
  /** The misspelling is part of the API. */
  details: { title: string; descrption: string };
};

/** A step towards a goal. */
export type GoalAction = {
  id: number;
  goal_id: number;
  details: {
    title: string;
    description: string;
    completion_text: string;
    "reflection-question-1": string;
    "reflection-question-2": string;
  };
  description_image_id: string | null;
  reflection_image_id: string | null;
};

export type ProjectUserGoal = {
  id: number;
  project_user_id: number;
  goal_id: number;
  /** Moods from 1 to 5, by Unix time in seconds. */
  goal_tracker: Record<string, number>;
  start_date: string;
  end_date: string;
};

export type ProjectUserGoalAction = {
  id: number;
  project_user_id: number;
  goal_id: number;
  goal_action_id: number;
  unlock_date: string | null;
  is_completed: boolean;
};

export const goals: Routes = {
  "GET project_user_goals": (request) => {
    const { records } = request;
    const member = records.projectUsers.get(request.filter("project_user_id"));
    const rows = records.projectUserGoals.where({ project_user_id: member.id }).filter(isAsked(request));
    // The text of a personal goal belongs to the member, so the member is included. Other requests
    // get the goal records of the rows on the page, and the project for its mentoring aim.
    return paged(request, rows, goalResource(records), (page) =>
      request.filter("goal_type") === "personal"
        ? [resource("project_users", pick(member, "my_mentoring_goal", "last_active_at"))]
        : [
            ...page.map((row) => resource("goals", records.goals.get(row.goal_id))),
            resource("projects", pick(records.projects.get(member.project_id), "mentoring_aim")),
          ],
    );
  },

  "PATCH project_user_goals/:id": (request) => {
    const { records } = request;
    const row = records.projectUserGoals.get(request.param());
    // The mood has to be written within the callback. Written earlier, it would already be in the
    // count taken before, and the second check-in of a week would earn no badge.
    checkIn(records, records.projectUsers.get(row.project_user_id), () => {
      // Trackers are keyed by whole seconds, while the clock runs in milliseconds: 1500 ms becomes
      // key 1. A second mood in the same second replaces the first.
      const now = Math.floor(records.clock.time / 1000);
      row.goal_tracker = { ...row.goal_tracker, [now]: request.number("reaction") };
    });
    return { data: goalResource(records)(row) };
  },

  "GET project_user_goal_actions": (request) => {
    const { records } = request;
    const rows = records.projectUserGoalActions
      .where({ project_user_id: request.filter("project_user_id") })
      .filter(isAsked(request));
    // Several steps may refer to the same goal action, which is then included once.
    return paged(
      request,
      rows,
      (row) => resource("project_user_goal_actions", row),
      (page) =>
        unique(page.map((row) => resource("goal_actions", records.goalActions.get(row.goal_action_id)))),
    );
  },
};

/** The app requests all goals of a type, or a single one. */
const isAsked = (request: ApiRequest) => {
  // The type takes precedence, and goal_id is ignored if both are sent. The id is compared as text
  // because it comes from the query; with neither filter, no row matches.
  const type = request.filter("goal_type");
  const wanted = request.filter("goal_id");
  return ({ goal_id }: { goal_id: number }) =>
    type ? request.records.goals.get(goal_id).type === type : String(goal_id) === wanted;
};

const goalResource =
  (records: Records) =>
  (row: ProjectUserGoal): Resource => {
    // Steps belong to a member and a goal together, so both ids are needed; by goal alone, other
    // members' progress would be counted too.
    const steps = records.projectUserGoalActions.where({
      project_user_id: row.project_user_id,
      goal_id: row.goal_id,
    });
    const completed = steps.filter(({ is_completed }) => is_completed).length;
    // With three steps of which two are completed, the goal is pending, the counts are 3 and 2,
    // and goal_action_id points to the open step. It is null once all are completed. A goal
    // without steps stays pending, which is why the length is checked first.
    return resource("project_user_goals", {
      ...row,
      goal_action_id: steps.find(({ is_completed }) => !is_completed)?.goal_action_id ?? null,
      status: steps.length > 0 && completed === steps.length ? "completed" : "pending",
      total_goal_action_count: steps.length,
      completed_goal_action_count: completed,
    });
  };
