/*
 * Lists the forum topics of a project and lets staff create and change them. Reading needs no
 * staff role, but each row tells the app whether the user may edit. Both writing handlers check
 * isStaff before they touch the records.
 */
import { resource } from "../../api/documents.ts";
import { refuse } from "../../api/refusal.ts";
import { paged, type Routes } from "../../api/routes.ts";
import { isStaff } from "./posts.ts";

/**
 * Topics are switched off through is_active. This code has no route that deletes them.
 */
export type Topic = { id: number; project_id: number; name: string; description: string; is_active: boolean };

export const topics: Routes = {
  "GET topics": (request) => {
    const { records } = request;
    const active = request.filter("is_active");
    // Without the is_active filter both kinds are listed. The flag is compared as text, so "false"
    // selects the inactive topics.
    const rows = records.topics
      .where({ project_id: request.filter("project_id") })
      .filter(({ is_active }) => active === undefined || String(is_active) === active);
    // Depends on the user and not on the topic, so one value serves all rows.
    const can_edit = isStaff(request);
    return paged(request, rows, (row) => resource("topics", { ...row, can_edit }));
  },

  "POST topics": (request) => {
    const { records, projectUser } = request;
    if (!isStaff(request)) refuse(403, "Forbidden");
    // The project comes from the signed-in project user, not from the request body. New topics
    // start out active.
    const row = records.topics.add({
      project_id: projectUser.project_id,
      name: request.text("name"),
      description: request.text("description"),
      is_active: true,
    });
    return { data: resource("topics", row) };
  },

  "PUT topics/:id": (request) => {
    const { records } = request;
    if (!isStaff(request)) refuse(403, "Forbidden");
    // Names the fields that a client may change, which leaves out the topic's id and project_id.
    const sent = request.changes<Topic>("name", "description", "is_active");
    return { data: resource("topics", records.topics.change(request.param(), sent)) };
  },
};
