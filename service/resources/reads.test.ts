/*
 * Sends each request of the table as the named person and checks the status and the number of
 * records found. The paths keep the app's own spelling, with doubled or trailing slashes, so the
 * table also checks that these are understood. Placeholders in a path are filled with ids looked
 * up from the running service, which saves writing ids down here. A change to the demonstration
 * data can change the expected numbers.
 */
import { afterAll, beforeAll, expect, test } from "vitest";
import { type Service, startService } from "../index.ts";
import { visitor } from "../visitor.ts";

let service: Service;
// One service is shared by all rows, since they only send GET requests. A test that changes
// records would need a service of its own, or the counts after it could shift.
beforeAll(async () => {
  service = await startService();
});
afterAll(() => service.close());

/** The app's GET requests, with the expected number of records in the demonstration data. */
const reads: [person: string, project: string, path: string, count: number][] = [
  ["mia", "Lighthouse", "ask_graduates?filter[project_id]={p}&include=graduates", 1],
  ["mia", "Lighthouse", "assignments?filter[project_id]={p}&include=project_user.user&sort=-created_at", 12],
  ["mia", "Lighthouse", "attached_activities?filter[activitable]={p},project&filter[active_activities]", 12],
  [
    "mia",
    "Lighthouse",
    "project_user_activities?filter[project_user]={pu}&filter[active_project_activities]",
    5,
  ],
  ["max", "Lighthouse", "project_user_activities?filter[reviewable,project]=true,{p}", 14],
  ["mia", "Lighthouse", "attached_external_materials?filter[attached_to]={p},project", 27],
  ["mia", "Lighthouse", "//badges?filter[earned_badges]={pu}&include=project_user_badges", 4],
  ["mia", "Lighthouse", "//badges?filter[available_badges]={pu}", 6],
  ["mia", "Museum", "//badges?fields[badges]=title&filter[mission_accomplished]={pu}", 1],
  [
    "mia",
    "Lighthouse",
    "categories?filter[essential]=true&filter[type]=category&filter[with_articles]=true&include=",
    2,
  ],
  ["mia", "Lighthouse", "categories?filter[type]=category&include=subcategories", 5],
  ["mia", "Lighthouse", "articles?filter[draft]=false&filter[featured]=true&include=category", 14],
  ["mia", "Lighthouse", "articles?filter[is_draft]=false&filter[search]=Writing your first CV", 1],
  ["mia", "Crossroads", "articles?filter[project_id]={p}", 12],
  ["mia", "Lighthouse", "news_articles?filter[is_draft]=false&filter[category_id]={category}", 1],
  ["mia", "Crossroads", "connection_landing_pages?filter[project_id]={p}", 1],
  ["zoe", "Orchard", "dashboard_details/?filter[project_user_id]={pu}", 1],
  ["pam", "Harvest", "mentor_dashboards/?filter[role]=mentee&filter[project_id]={p}", 1],
  ["tom", "Harvest", "assessment_scores/?filter[project_user_id]={pu}&include=project_user", 2],
  ["tom", "Harvest", "off_boardings/?filter[project_user_id]={pu}", 1],
  ["tom", "Harvest", "off_boardings/", 0],
  ["nia", "Lighthouse", "ethnicities?page[number]=1&page[size]=50", 19],
  [
    "nia",
    "Lighthouse",
    "generic_landing_pages?filter[project_role_id]=3&filter[language]=dy&filter[random]=true",
    2,
  ],
  ["mia", "Lighthouse", "landing_pages?filter[project_id]={p}&filter[role]=mentee", 1],
  ["leo", "Orchard", "//mentor_filters?filter[project_id]={p}", 6],
  [
    "sam",
    "Lighthouse",
    "mentor_change_requests?filter[moderation_type]=early_release&filter[project_user_id]={pu}",
    1,
  ],
  ["mia", "Lighthouse", "posts?page[size]=3&page[number]=1&filter[trending_for]={p}", 29],
  ["mia", "Lighthouse", "threads?filter[archived]=false&filter[sort_by_last_post]=DESC", 12],
  ["mia", "Lighthouse", "topics?filter[project_id]={p}&filter[is_active]=true", 16],
  ["zoe", "Orchard", "project_user_goals?filter[project_user_id]={pu}&filter[goal_type]=mentoring_aim", 3],
  ["zoe", "Orchard", "project_user_goal_actions?filter[project_user_id]={pu}&filter[goal_type]=personal", 5],
  ["max", "Lighthouse", "schedule_calls?filter[channel_id]={mia and max}&filter[project_id]={p}", 1],
  [
    "mia",
    "Lighthouse",
    "//user_notifications?filter[project_id]={p}&filter[is_read]=false&page[size]=15",
    33,
  ],
];

// The title takes the first three values of a row, so a failure names the person, the project and
// the unfilled path.
test.each(reads)("%s in %s reads %s", async (person, project, path, count) => {
  const { records } = service;
  // A misspelt project gives undefined here, which goes into the path as the word "undefined" and
  // shows up as a wrong status or count.
  const project_id = records.projects.first({ name: project })?.id;
  // The membership joins a person to one project, so the same person has a different {pu} in
  // another project.
  const member = records.projectUsers.first({ project_id, user_id: service.as(person).user.id });
  const reader = await visitor(service, person);
  // Some paths, such as the one for ethnicities, don't mention a project at all. The header tells
  // the service which one the person has open.
  reader.headers["project-id"] = String(project_id);
  // The order of the replacements doesn't matter: the closing brace is part of each placeholder,
  // so {p} doesn't match the beginning of {pu}.
  const filled = path
    .replaceAll("{p}", String(project_id))
    .replaceAll("{pu}", String(member?.id))
    .replaceAll("{mia and max}", String(service.as("mia").channel("Mia and Max").id))
    .replaceAll("{category}", String(records.categories.all[0]?.id));
  const { status, body } = await reader.get(filled);
  // The count is the total and not the size of the page: the posts are requested three at a time
  // and 29 are expected. Comparing both values at once shows the status next to a wrong count, and
  // an error reply without meta fails the comparison instead of throwing.
  expect([status, body.meta?.record_count]).toEqual([200, count]);
});
