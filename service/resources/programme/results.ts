/*
 * Gives a member the results of a programme: assessment scores, figures for the recap, and a
 * certificate as a picture. The recap is counted on each request from moods, messages and ended
 * calls, so it has no record of its own and uses the member's id. Its share request posts a
 * message through the same function as the goal notes.
 */
import { pick, resource } from "../../api/documents.ts";
import { paged, type Routes } from "../../api/routes.ts";
import { certificateOf } from "../../certificates.ts";
import { DAY } from "../../clock.ts";
import { mentoringChannels } from "../../membership.ts";
import { png } from "../../pictures/png.ts";
import type { ProjectUser, Records } from "../../records.ts";
import { checkInTimes } from "./dashboards.ts";
import { shareInChannel } from "./goalNotes.ts";

type Choice = { label: string };
export type AssessmentScore = {
  id: number;
  project_user_id: number;
  assessment_type: "entry_self_assessment" | "exit_self_assessment";
  /** Percentages. */
  self_awareness: number;
  pathway_insight: number;
  career_readiness: number;
  header: string | null;
  paragraph_summery: string | null;
  ending_statement: string | null;
  survey_responses: {
    definition: { fields: { id: string; type: string; ref: string; title: string; choices?: Choice[] }[] };
    answers: { field: { id: string }; choice?: Choice; choices?: { labels: string[] }; text?: string }[];
  };
};

/** Self-assessments, the recap at the end of a programme, and the certificate. */
export const results: Routes = {
  "GET assessment_scores": (request) => {
    const { records } = request;
    const member = records.projectUsers.get(request.filter("project_user_id"));
    const rows = records.assessmentScores.where({ project_user_id: member.id });
    // The member and their user are added only if the request has a non-empty include parameter,
    // whatever its value.
    return paged(
      request,
      rows,
      (row) => resource("assessment_scores", row),
      request.query.get("include")
        ? () => [
            resource("project_users", pick(member, "my_mentoring_goal", "last_active_at")),
            resource("users", pick(records.users.get(member.user_id), "avatar_id")),
          ]
        : undefined,
    );
  },

  "GET off_boardings": (request) => {
    const { records } = request;
    // Searching instead of getting one member makes a request without the filter an empty list and
    // not an error.
    const members = records.projectUsers.where({ id: request.filter("project_user_id") });
    // Check-ins are reduced to day numbers in UTC, so moods at 09:00 and 21:00 of one day count as
    // one active day. Automated messages are left out of the messages exchanged.
    return paged(request, members, (member) =>
      resource("off_boardings", {
        id: member.id,
        total_active_days: new Set(checkInTimes(records, member).map((time) => Math.floor(time / DAY))).size,
        messages_exchanged: mentoringChannels(records, member).flatMap(({ id }) =>
          records.messages.where({ channel_id: id, automated: false }),
        ).length,
        video_call_minutes: minutesTalked(records, member),
      }),
    );
  },

  "POST off_boardings/share": (request) => {
    // A refused channel ends the request here, before the reply is built.
    shareInChannel(request);
    return { data: resource("off_boardings", { id: request.projectUser.id }) };
  },

  "POST automation_certificates": (request) => {
    const { projectUser, language, records } = request;
    // The picture is binary, so it is sent as base64 text to fit into the JSON reply.
    const certificate_img = png(certificateOf(records, projectUser, "taking part", language)).toString(
      "base64",
    );
    return { data: resource("automation_certificates", { id: projectUser.id, certificate_img }) };
  },
};

function minutesTalked(records: Records, member: ProjectUser): number {
  const rooms = mentoringChannels(records, member).flatMap(({ id }) =>
    records.rooms.where({ channel_id: id, status: "ended" }),
  );
  // Each ended room needs an ended_at: an empty string parses to NaN, which would turn the whole
  // sum into NaN.
  const times = rooms.map(({ started_at, ended_at }) => Date.parse(ended_at ?? "") - Date.parse(started_at));
  // Rounding comes after adding up. Two calls of 40 seconds make 80 seconds and so 1 minute, where
  // rounding each call would give 2. Without calls the sum starts and stays at 0.
  return Math.round(times.reduce((sum, time) => sum + time, 0) / 60_000);
}
