/*
 * Serves the signed-in user's projects as a list and one by one, both drawn from the same
 * authorised memberships, so neither route reaches a project outside them. The list is filtered
 * and sorted before it goes to paged, and partners are looked up for the page that comes back to
 * the callback. Sign-up reuses the exported resource builder, so a project has the same shape
 * there.
 */
import { type Resource, resource, toOne, unique } from "../../api/documents.ts";
import { refuse } from "../../api/refusal.ts";
import type { ApiRequest } from "../../api/request.ts";
import { paged, type Routes } from "../../api/routes.ts";
import type { Project, Records } from "../../records.ts";

export const projects: Routes = {
  "GET v2/projects": (request) => {
    const archived = request.filter("is_archived");
    // The filter value is text, so the flag is compared as "true" or "false"; without a filter,
    // archived and current projects both stay.
    const rows = authorizedProjects(request)
      .filter(({ is_archived }) => archived === undefined || String(is_archived) === archived)
      .sort((one, other) => one.starts_on.localeCompare(other.starts_on));
    if (request.query.get("sort") === "-starts_on") rows.reverse();
    return paged(request, rows, projectResource, (page) => partnersOf(request.records, page));
  },

  "GET v2/projects/:id": (request) => {
    // An unknown id and a project without an authorised membership end in the same 403.
    const project = authorizedProjects(request).find(({ id }) => String(id) === request.param());
    if (!project) return refuse(403, "You are not authorised to access this project");
    const experts = request.records.askGraduates.where({ project_id: project.id });
    return {
      data: projectResource(project),
      included: [
        ...partnersOf(request.records, [project]),
        ...experts.map((row) => resource("ask_graduates", row)),
      ],
    };
  },
};

function authorizedProjects({ records, user }: ApiRequest): Project[] {
  const memberships = records.projectUsers.where({ user_id: user.id, is_authorized: true });
  return memberships.map(({ project_id }) => records.projects.get(project_id));
}

/** All projects use the same two surveys. */
const SURVEYS = { entry: 1, exit: 2 };

/**
 * A current_survey of "exit" becomes 2 through SURVEYS, while an empty one reaches toOne as it is.
 */
export const projectResource = (project: Project): Resource =>
  resource("projects", project, {
    current_survey: toOne("surveys", project.current_survey && SURVEYS[project.current_survey]),
    entry_survey: toOne("surveys", SURVEYS.entry),
    exit_survey: toOne("surveys", SURVEYS.exit),
  });

function partnersOf({ partners }: Records, page: readonly Project[]): Resource[] {
  return unique(
    page.map(({ partner_id }) => {
      // The privacy settings are left out of the partner here; the code and invitation lookups
      // send them as partner_privacy.
      const { privacy, ...partner } = partners.get(partner_id);
      return resource("partners", partner);
    }),
  );
}
