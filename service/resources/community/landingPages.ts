/*
 * Serves two read-only lists of landing pages, one chosen by project and role, the other by
 * project role and language. Each handler narrows its records with the request's filters, then
 * lets paged cut the page and resource shape the rows.
 */
import { resource } from "../../api/documents.ts";
import { paged, type Routes } from "../../api/routes.ts";

export const landingPages: Routes = {
  "GET landing_pages": (request) => {
    const rows = request.records.landingPages.where({
      project_id: request.filter("project_id"),
      role: request.filter("role"),
    });
    return paged(request, rows, (row) => resource("landing_pages", row));
  },

  "GET generic_landing_pages": (request) => {
    const rows = request.records.genericLandingPages.where({
      project_role_id: request.filter("project_role_id"),
      language: request.filter("language"),
    });
    // Any non-empty value of the filter asks for a random start, even "false". With no rows the
    // start is 0, so the slices below stay valid.
    const start = request.filter("random") ? Math.floor(Math.random() * rows.length) : 0;
    // Rotates the list rather than mixing it: with four rows A to D and start 2 the result is C,
    // D, A, B. No row is lost or repeated.
    const shuffled = [...rows.slice(start), ...rows.slice(0, start)];
    return paged(request, shuffled, (row) => resource("generic_landing_pages", row));
  },
};
