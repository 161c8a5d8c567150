/*
 * Collects the pages that the person's role and the project's settings allow, then draws one with
 * equal odds. The project is the one stored in the browser, but membership and settings come from
 * the service's records, so the same seed can lead elsewhere once these change.
 */
import type { App } from "./app.ts";
import type { Chance } from "./chance.ts";

type Place = [route: string, params?: object];

/** A random page with a form that this user may open in the current project. Random clicks rarely get there. */
export async function desk({ page, service }: App, person: string, chance: Chance): Promise<Place> {
  const { records } = service;
  const { id: user_id } = service.as(person).user;
  const project = records.projects.find(await page.evaluate(() => localStorage.getItem("PROJECT_ID")));
  const member = project && records.projectUsers.first({ user_id, project_id: project.id });
  const places: Place[] = [["Profile"]];
  if (!member || (member["survey_compulsory?"] && member.survey_state === "unstarted"))
    return ["LandingPage"];

  if (project.community_enabled) {
    // Needs a thread that isn't archived, as `anyOf` throws on an empty list.
    const { id, slug } = chance.anyOf(records.threads.where({ project_id: project.id, is_archived: false }));
    places.push(
      ["QuickPost", { id: String(id), slug }],
      ["ThreadPost", { slug }],
      ["AddTopicScreen", { route: "threads" }],
      ["SubmitArticle"],
    );
  }
  if (project.ask_graduate_enabled) places.push(["AskTheGuruScreen", { expertTitle: "Graduate" }]);
  if (member.role === "mentee" && project.activities_enabled) {
    const { activity_id } = chance.anyOf(records.attachedActivities.where({ project_id: project.id }));
    places.push(["ActivitiesQuestion", { activityId: activity_id }]);
  }
  if (member.role === "mentee" && member.state === "matched" && project.automation_enabled)
    places.push(["PersonalGoals"], ["ProgrammeGoals"]);
  // With `Profile` and the four community pages, a draw of 0.5 gives 2.5, which runs out at the
  // third, `ThreadPost`.
  return chance.anyOf(places);
}
