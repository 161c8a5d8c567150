/*
 * Answers the app's requests for a member's dashboard and for a mentor's list of mentees. What is
 * stored is small: one row per member with two flags and the day on which new steps were last
 * seen. Goal counts, weeks and streaks are worked out again on each read from the member's steps
 * and from the moods in their goals. Recording a mood goes through checkIn, which compares the
 * week before and after and may raise the badge flag in that same stored row; the app lowers the
 * flags again with PUT or PATCH.
 */
import { resource } from "../../api/documents.ts";
import type { ApiRequest } from "../../api/request.ts";
import { paged, type Routes } from "../../api/routes.ts";
import { DAY, mondayOf } from "../../clock.ts";
import { fullName, menteesOf } from "../../membership.ts";
import type { ProjectUser, Records } from "../../records.ts";
import type { Goal } from "./goals.ts";

export type DashboardDetail = {
  id: number;
  project_user_id: number;
  /** True until the app has shown the badge. */
  show_badge: boolean;
  show_goal_unlocked: boolean;
  /** Steps that have unlocked since this day are marked as new. */
  goals_seen_on: string;
  check_in_buddy_message: string;
};

export const dashboards: Routes = {
  "GET dashboard_details": (request) => {
    const { records } = request;
    const member = records.projectUsers.get(request.filter("project_user_id"));
    // The stored day is dropped from this response because it only serves to work out
    // show_goal_unlocked. The counts and streaks are added from the records as they are now, so
    // nothing has to be updated when a step or mood changes.
    return paged(request, [detailOf(records, member)], ({ goals_seen_on, ...detail }) =>
      resource("dashboard_details", {
        ...detail,
        ...goalCounts(records, member),
        ...checkIns(records, member),
      }),
    );
  },

  "PUT dashboard_details/:id": change,
  "PATCH dashboard_details/:id": change,

  "GET mentor_dashboards": (request) => {
    const { records, projectUser } = request;
    // The id sent is that of the listed row, not of the project user or the user. Both of those
    // are looked up from it, for the activity dates and for the name and picture.
    return paged(request, menteesOf(records, projectUser), ({ id, channel_id, project_user_id, user_id }) => {
      const { last_active_at, ends_on, view_wrap_up } = records.projectUsers.get(project_user_id);
      const user = records.users.get(user_id);
      return resource("mentor_dashboards", {
        id,
        channel_id,
        project_user_id,
        mentee_name: fullName(user),
        avatar_id: user.avatar_id,
        last_active_at,
        ends_on,
        view_wrap_up,
      });
    });
  },
};

function change(request: ApiRequest) {
  const { records } = request;
  const sent = request.changes<DashboardDetail>("show_badge", "show_goal_unlocked");
  const row = records.dashboardDetails.change(request.param(), sent);
  // Only an explicit false moves the day; a request that leaves the flag out must not, or steps
  // nobody has looked at would lose their mark. Without the new day, the next GET would find the
  // same steps and set the flag again.
  if (sent.show_goal_unlocked === false) row.goals_seen_on = records.clock.day();
  return { data: resource("dashboard_details", row) };
}

function detailOf(records: Records, { id: project_user_id }: ProjectUser): DashboardDetail {
  const today = records.clock.day();
  // The row is made on the first read or first earned badge. Starting goals_seen_on at today means
  // that steps unlocked up to now don't count as new.
  const row =
    records.dashboardDetails.first({ project_user_id }) ??
    records.dashboardDetails.add({
      project_user_id,
      show_badge: false,
      show_goal_unlocked: false,
      goals_seen_on: today,
      check_in_buddy_message: "",
    });
  // Once true, the flag stays true until the app sends false. The day last seen is excluded and
  // today included: if seen on 2025-05-14, a step unlocking that day isn't new, and one for
  // 2025-05-15 is from the 15th on. The days are compared as strings, so both must have the same
  // year-first format.
  row.show_goal_unlocked ||= records.projectUserGoalActions
    .where({ project_user_id })
    .some(({ unlock_date }) => unlock_date && unlock_date > row.goals_seen_on && unlock_date <= today);
  return row;
}

/** Check-ins on two days of a week earn its badge. */
const CHECK_INS_A_WEEK = 2;

/**
 * The callback has to store the mood before it returns, since the days are counted right after it.
 * The badge comes only on the step from below two days to two: a second mood on the same day adds
 * nothing, and a third day doesn't bring back a badge already dismissed.
 */
export function checkIn(records: Records, member: ProjectUser, tellMood: () => void): void {
  const days = () =>
    checkIns(records, member).current_week_checkin_days.filter((isDone) => isDone === 1).length;
  const before = days();
  tellMood();
  if (before < CHECK_INS_A_WEEK && days() >= CHECK_INS_A_WEEK) detailOf(records, member).show_badge = true;
}

/** Counts the steps of the personal goal and the tasks of the programme's goals. */
function goalCounts(records: Records, { id }: ProjectUser) {
  const steps = records.projectUserGoalActions.where({ project_user_id: id });
  const count = (type: Goal["type"]) => {
    const own = steps.filter(({ goal_id }) => records.goals.get(goal_id).type === type);
    return [own.length, own.filter(({ is_completed }) => is_completed).length];
  };
  const [total_personal_goals, personal_goals_completed] = count("personal");
  const [total_goal_actions, goal_actions_completed] = count("mentoring_aim");
  return { total_personal_goals, personal_goals_completed, total_goal_actions, goal_actions_completed };
}

/** Selecting a mood counts as a check-in. */
export const checkInTimes = (records: Records, { id }: ProjectUser) =>
  records.projectUserGoals
    .where({ project_user_id: id })
    .flatMap(({ goal_tracker }) => Object.keys(goal_tracker).map((seconds) => Number(seconds) * 1000));

function checkIns(records: Records, member: ProjectUser) {
  const { starts_on } = records.projects.get(member.project_id);
  // Merging into a new object leaves the stored trackers untouched. If two goals have a mood in
  // the same second, the later goal's value wins.
  const graph_tracker = Object.assign(
    {},
    ...records.projectUserGoals.where({ project_user_id: member.id }).map(({ goal_tracker }) => goal_tracker),
  ) as Record<string, number>;
  const times = checkInTimes(records, member);
  const isDone = (start: number) => times.some((time) => time >= start && time < start + DAY);

  // Weeks are counted from the Monday of the starting week, so days before the start date can
  // belong to week 1. A date 14 days after that Monday is in week 14 / 7 + 1 = 3.
  const firstMonday = mondayOf(Date.parse(starts_on));
  const thisMonday = mondayOf(records.clock.time);
  const weekOf = (time: number) => Math.round((mondayOf(time) - firstMonday) / (7 * DAY)) + 1;
  const current_week = weekOf(thisMonday);
  const total_number_of_weeks = weekOf(Date.parse(member.ends_on));
  // Whole weeks are built, including the days of this week that are still to come, so that the
  // last seven entries are exactly the current week. Before the starting week the length isn't
  // positive and the list is empty.
  const days = Array.from({ length: current_week * 7 }, (_, day) => isDone(firstMonday + day * DAY));
  const weeks = Array.from(
    { length: total_number_of_weeks },
    (_, week) => days.slice(week * 7, week * 7 + 7).filter(Boolean).length >= CHECK_INS_A_WEEK,
  );
  // Index of today counted from the first Monday: on the Wednesday of week 2 it is 9, and ten days
  // go into the daily streak. Without this cut, the coming days would look like missed ones.
  const today = Math.floor((records.clock.time - firstMonday) / DAY);
  return {
    start_date: starts_on,
    end_date: member.ends_on,
    current_week,
    total_number_of_weeks,
    current_week_checkin_days: days.slice(-7).map(Number),
    weekly_checkin_weeks: weeks.map(Number),
    ...streaks("daily", days.slice(0, today + 1)),
    ...streaks("weekly", weeks.slice(0, current_week)),
    graph_tracker,
  };
}

/** The current streak, which isn't broken if today's or this week's check-in is still missing, and the longest one. */
function streaks(kind: "daily" | "weekly", done: boolean[]) {
  const runs = done
    .map(Number)
    .join("")
    .split("0")
    .map((run) => run.length);
  // For yes, yes, no, yes, no the runs are 2, 1 and 0. The last entry is still missing, so the run
  // before it counts: current 1, record 2. Two misses at the end give 0.
  return {
    [`current_${kind}_streak`]: runs.at(done.at(-1) ? -1 : -2) ?? 0,
    [`record_${kind}_streak`]: Math.max(0, ...runs),
  };
}
