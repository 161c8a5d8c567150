import { Endpoints } from "../../core/Endpoints";
import { Abandoned, ApiClient, type ListDocument } from "../../core/http";
import { remoteList, useList, useRecord } from "../../core/lists";
import { projectUserId } from "../../core/project";
import type { SelfAssessment } from "../records";

/**
 * The self-assessments of one project user. For the signed-in user, the "project_users" record with the goal is
 * included.
 */
const getProfileBuilderSummary = remoteList("PROFILE_BUILDER_SUMMARY", {
  async call(projectUser: string, { getState }) {
    // Without an id the server would return another user's results.
    if (!projectUser) throw new Abandoned("Nobody is known whose results to ask for");
    const beside =
      projectUser === projectUserId(getState())
        ? "&include=project_user,project_user.user&fields[project_users]=my_mentoring_goal,last_active_at" +
          "&fields[users]=avatar_id"
        : "";
    return ApiClient.httpGet<ListDocument<SelfAssessment>>(
      `${Endpoints.PROFILE_BUILDER_SUMMARY}/?filter[project_user_id]=${encodeURIComponent(projectUser)}${beside}`,
    );
  },
});

/** A project user's self-assessments and personal goal. */
export function useAssessments(projectUser: string) {
  const list = useList(getProfileBuilderSummary, projectUser);
  const of = (type: SelfAssessment["assessment_type"]) =>
    list.rows.find(({ attributes }) => attributes?.assessment_type === type)?.attributes;
  const member = useRecord("project_users", projectUser);
  return {
    entry: of("entry_self_assessment"),
    exit: of("exit_self_assessment"),
    goal: member?.attributes?.my_mentoring_goal,
    list,
  };
}
export type Assessments = ReturnType<typeof useAssessments>;
