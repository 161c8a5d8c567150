/*
 * Lists, shows and changes the memberships of users in projects. Every route sends its rows
 * through `projectUserResource`, which adds links and a status that are computed for each request
 * and not stored. The routes differ mainly in how they select rows and which related resources
 * they include.
 */
import { pick, type Resource, resource, toMany } from "../../api/documents.ts";
import type { ApiRequest } from "../../api/request.ts";
import { paged, type Routes } from "../../api/routes.ts";
import { ownAvatar } from "../../membership.ts";
import type { ProjectUser, Records } from "../../records.ts";
import { BILINGUAL_MENTOR_FORM, MENTOR_FORM } from "../matching/mentorForm.ts";
import { projectOf } from "../programme/badges.ts";

/**
 * Fixed ids for the "project_roles" resources; they lie below the range that `createRecords` hands
 * out.
 */
export const ROLE_IDS = { coordinator: 1, mentor: 2, mentee: 3 };

export const projectUsers: Routes = {
  "GET v2/project_users": (request) => {
    const { records, user } = request;
    const own = records.projectUsers.where({
      user_id: user.id,
      project_id: request.filter("project_id"),
      is_authorized: true,
    });
    // The app sends this request each time it is opened.
    for (const member of own) member.last_active_at = records.clock.now;
    // The included user and role describe the first membership only, even if several are listed.
    // With no membership, nothing is included.
    return paged(request, own, projectUserResource(request), ([member]) =>
      member
        ? [
            resource("users", {
              ...pick(user, "first_name", "last_name", "email", "communication_preference", "super_admin"),
              avatar_id: ownAvatar(user),
              "is_mentor?": member.role === "mentor",
              "is_coordinator?": member.role === "coordinator",
            }),
            resource("project_roles", { id: ROLE_IDS[member.role], name: member.role }),
          ]
        : [],
    );
  },

  "GET project_users": (request) => {
    const [user_id, project_id] = [request.filter("user_id"), request.filter("project_id")];
    const { records } = request;
    return paged(
      request,
      records.projectUsers.where({ user_id, project_id }),
      projectUserResource(request),
      (members) => [
        ...members.map((member) => projectOf(records, member)),
        ...records.askGraduates.where({ project_id }).map((row) => resource("ask_graduates", row)),
      ],
    );
  },

  "GET project_users/:id": (request) => {
    const { records } = request;
    const member = records.projectUsers.get(request.param());
    const user = records.users.get(member.user_id);
    // These rows are included in full documents with just their `project_user_id`; the membership
    // refers to them through its `mentor_profiles` relationship.
    const profiles = records.mentorProfiles.where({ project_user_id: member.id });
    return {
      data: projectUserResource(request)(member),
      included: [
        ...profiles.map((row) => resource("mentor_profiles", pick(row, "project_user_id"))),
        resource("users", pick(user, "first_name", "last_name", "avatar_id", "approved_bio")),
      ],
    };
  },

  "PATCH project_users/:id": change,
  "PUT project_users/:id": change,
};

/**
 * Serves PATCH and PUT alike, so a PUT doesn't have to carry the whole row. Fields such as `role`
 * are not named here, so they are not requested from the client's data.
 */
function change(request: ApiRequest) {
  const sent = request.changes<ProjectUser>(
    "automation_intro_slides",
    "automation_dashboard_slides",
    "buddy_intro_dashboard",
    "buddy_intro_personal",
    "buddy_intro_mentoring",
    "view_wrap_up",
    "typeform_submitted",
    "receive_message_notifications",
  );
  return { data: projectUserResource(request)(request.records.projectUsers.change(request.param(), sent)) };
}

/**
 * Takes the request first and the row second, so that the inner function can be passed to `paged`
 * as the mapper for each row.
 */
const projectUserResource =
  ({ records, origin, language }: ApiRequest) =>
  (member: ProjectUser): Resource => {
    const profiles = records.mentorProfiles.where({ project_user_id: member.id });
    // For member 1001 and language "en", "survey" gives the origin plus
    // "/forms/survey?project_user=1001&language=en".
    const form = (name: string) => `${origin}/forms/${name}?project_user=${member.id}&language=${language}`;
    // Reversing puts the last match first, so a later request for early release hides an earlier
    // one. Without a match the variable is undefined and the status becomes null.
    const [leaveRequest] = records.mentorChangeRequests
      .where({ project_user_id: member.id, moderation_type: "early_release" })
      .reverse();
    // The computed fields follow the spread, so they would win over a column of the same name.
    const attributes = {
      ...member,
      survey_link: form("survey"),
      exit_survey_link: form("mentee-exit"),
      mentor_exit_survey_link: form("mentor-exit"),
      typeform_link: member.role === "mentor" ? mentorFormOf(records, member) : form("questionnaire"),
      early_release_request_status: leaveRequest?.status ?? null,
    };
    return resource("project_users", attributes, { mentor_profiles: toMany("mentor_profiles", profiles) });
  };

/**
 * Goes from the membership to its project and on to the partner, since the language setting is
 * stored there.
 */
function mentorFormOf({ projects, partners }: Records, { project_id }: ProjectUser): string {
  const { multilingual_enabled } = partners.get(projects.get(project_id).partner_id);
  return multilingual_enabled ? BILINGUAL_MENTOR_FORM : MENTOR_FORM;
}
