/*
 * Lists the files handed in within a project and records new ones. Each row points to its author's
 * membership, and the list includes that membership and the user behind it, so the app can get
 * from a file to a name.
 */
import { pick, resource, toOne, unique } from "../../api/documents.ts";
import { paged, type Routes } from "../../api/routes.ts";
import { fullName } from "../../membership.ts";
import type { File } from "../../records.ts";

/**
 * The file's own fields plus where, by whom and when it was handed in.
 */
export type Assignment = File & {
  id: number;
  project_id: number;
  project_user_id: number;
  created_at: string;
};

/**
 * Sent as a relationship too, so that it can be linked with the included "project_users".
 */
const assignmentResource = (row: Assignment) =>
  resource("assignments", row, { project_user: toOne("project_users", row.project_user_id) });

export const assignments: Routes = {
  "GET assignments": (request) => {
    const { records } = request;
    const rows = records.assignments.where({ project_id: request.filter("project_id") });
    // Newest first. Comparing the text gives the order in time as long as all dates have the same
    // ISO format.
    rows.sort((one, other) => other.created_at.localeCompare(one.created_at));
    return paged(request, rows, assignmentResource, (page) => {
      // Looked up for the current page only. An author with several files would appear repeatedly,
      // so `unique` reduces them to one.
      const members = page.map(({ project_user_id }) => records.projectUsers.get(project_user_id));
      const authors = members.map(({ user_id }) => records.users.get(user_id));
      return unique([
        ...members.map((member) => resource("project_users", pick(member, "user_id"))),
        ...authors.map((user) => resource("users", { id: user.id, full_name: fullName(user) })),
      ]);
    });
  },

  "POST assignments": (request) => {
    // Project and author come from the signed-in member, not from the request. The file itself
    // isn't sent here, just its id and description.
    const row = request.records.assignments.add({
      attachment_id: request.text("attachment_id"),
      attachment_filename: request.text("attachment_filename"),
      attachment_content_type: request.text("attachment_content_type"),
      attachment_size: request.number("attachment_size"),
      project_id: request.projectUser.project_id,
      project_user_id: request.projectUser.id,
      created_at: request.records.clock.now,
    });
    return { data: assignmentResource(row) };
  },
};
