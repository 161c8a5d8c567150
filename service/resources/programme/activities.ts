/*
 * Serves activities and tracks how far each mentee has come in them. A run is created without
 * progress, and updates move its current question. `runOf` adds the position and the neighbouring
 * questions whenever a run is sent, so these are never stored. Lists also include related records:
 * activities with their categories, or, for a mentor's review, activities with the mentees who did
 * them.
 */
import { pick, type Resource, resource, unique } from "../../api/documents.ts";
import type { ApiRequest } from "../../api/request.ts";
import { paged, type Routes } from "../../api/routes.ts";
import { menteesOf } from "../../membership.ts";
import type { Records } from "../../records.ts";

export type Activity = {
  id: number;
  title: string;
  intro: string;
  cover_text: string;
  image_id: string | null;
  video_id: string | null;
  video_type: "youtube" | "vimeo" | null;
  category_ids: number[];
};

/**
 * Activities refer to these through `category_ids`, so one category can belong to several
 * activities.
 */
export type ActivityCategory = { id: number; title: string };

export type ActivityQuestion = {
  id: number;
  activity_id: number;
  text: string;
  type_of: "multiple" | "text";
};

/**
 * `correct` is the basis for the number of correct answers that is sent along with a question.
 */
export type ActivityAnswer = { id: number; question_id: number; text: string; correct: boolean };

/**
 * Makes an activity available in a project.
 */
export type AttachedActivity = { id: number; project_id: number; activity_id: number };

/** A run: one mentee's progress in one activity, with its current question. */
export type ProjectUserActivity = {
  id: number;
  activity_id: number;
  project_user_id: number;
  state: "unstarted" | "started" | "completed" | "rejected" | "flagged";
  /**
   * Stays true once the run is finished, and decides whether a mentor sees it for review.
   */
  completed: boolean;
  completed_at: string | null;
  /**
   * Null when the activity had no questions as the run was created.
   */
  current_question_id: number | null;
};

export const activities: Routes = {
  "GET attached_activities": (request) => {
    const { records } = request;
    // The filter holds the id followed by a comma and more text. Only the part before the first
    // comma is used.
    const project_id = request.filter("activitable")?.split(",")[0];
    return paged(request, records.attachedActivities.where({ project_id }), attached, (page) =>
      activitiesOf(records, page),
    );
  },

  "GET project_user_activities": (request) => {
    const { records } = request;
    // The key of this filter contains a comma itself. When it is set, the other filters are
    // ignored and the runs come from the mentor's mentees.
    const reviewed = request.filter("reviewable,project");
    if (reviewed)
      return paged(request, reviewable(request), runOf(records), (page) => reviewIncluded(records, page));
    const activity_id = request.filter("activity");
    // Without an activity filter all runs of the member remain. The filter is text, so the run's
    // id is converted before comparing.
    const rows = records.projectUserActivities
      .where({ project_user_id: request.filter("project_user") })
      .filter((run) => !activity_id || String(run.activity_id) === activity_id);
    return paged(request, rows, runOf(records), (page) => activitiesOf(records, page));
  },

  "GET project_user_activities/:id": (request) => {
    const run = request.records.projectUserActivities.get(request.param());
    // Only the lists include the activity itself.
    const included = activitiesOf(request.records, [run]).filter(({ type }) => type === "categories");
    return { data: runOf(request.records)(run), included };
  },

  "POST project_user_activities": (request) => {
    const { records } = request;
    const activity_id = request.number("activity_id");
    const project_user_id = request.projectUser.id;
    // One run per member and activity: starting an activity again returns the existing run with
    // its progress. A new run points to the activity's first question.
    const run =
      records.projectUserActivities.first({ activity_id, project_user_id }) ??
      records.projectUserActivities.add({
        activity_id,
        project_user_id,
        state: "unstarted",
        completed: false,
        completed_at: null,
        current_question_id: records.activityQuestions.first({ activity_id })?.id ?? null,
      });
    return { data: runOf(records)(run) };
  },

  "PATCH project_user_activities/:id": (request) => {
    const { records } = request;
    // `progress` is the id of the question now shown, not a count or a percentage.
    const run = records.projectUserActivities.change(request.param(), {
      current_question_id: request.number("progress"),
    });
    return { data: runOf(records)(run) };
  },
};

const attached = (row: AttachedActivity) => resource("attached_activities", row);

/**
 * Collects the activities of a page and their categories. Two runs of the same activity would give
 * it twice, hence `unique`.
 */
function activitiesOf(records: Records, page: readonly { activity_id: number }[]): Resource[] {
  const rows = page.map(({ activity_id }) => records.activities.get(activity_id));
  const categories = rows.flatMap(({ category_ids }) =>
    category_ids.map((id) => records.activityCategories.get(id)),
  );
  return unique([
    ...rows.map((row) => resource("activities", row)),
    ...categories.map((row) => resource("categories", row)),
  ]);
}

/** Adds the current question's position in the activity. */
const runOf =
  (records: Records) =>
  (run: ProjectUserActivity): Resource => {
    // The order of the stored questions is the order of the activity, and all positions follow
    // from it.
    const questions = records.activityQuestions.where({ activity_id: run.activity_id }).map(({ id }) => id);
    // For questions 11, 12 and 13 with 12 as the current one, `place` is 1: position 2, previous
    // 11, next 13. Without a current question `place` is -1, which gives position 0, no previous
    // question and the first one as next. The 0 stands for "none", so no question may have that
    // id.
    const place = questions.indexOf(run.current_question_id ?? 0);
    return resource("project_user_activities", {
      ...run,
      current_question_position: place + 1,
      num_questions: questions.length,
      first_question_id: questions[0] ?? null,
      previous_question_id: questions[place - 1] ?? null,
      next_question_id: questions[place + 1] ?? null,
    });
  };

/** The finished runs of the signed-in mentor's mentees. */
function reviewable({ records, projectUser }: ApiRequest): ProjectUserActivity[] {
  // `menteesOf` gives rows with a `project_user_id`, which is what runs are stored under.
  const mentees = menteesOf(records, projectUser).map(({ project_user_id }) => project_user_id);
  return records.projectUserActivities.all.filter(
    (run) => run.completed && mentees.includes(run.project_user_id),
  );
}

/**
 * The review list shows who did which activity. Categories are dropped, and of members and users
 * only the named fields are sent. A mentee with several runs on the page is included once.
 */
function reviewIncluded(records: Records, page: readonly ProjectUserActivity[]): Resource[] {
  const members = page.map(({ project_user_id }) => records.projectUsers.get(project_user_id));
  return unique([
    ...activitiesOf(records, page).filter(({ type }) => type === "activities"),
    ...members.map((member) => resource("project_users", pick(member, "user_id"))),
    ...members.map(({ user_id }) =>
      resource("users", pick(records.users.get(user_id), "first_name", "last_name", "avatar_id")),
    ),
  ]);
}
