/*
 * Serves the landing page content of connection projects, read-only and looked up by the project
 * in the filter.
 */
import { resource } from "../../api/documents.ts";
import { paged, type Routes } from "../../api/routes.ts";

/** The story and the event on a connection project's home page. */
export type ConnectionLandingPage = {
  id: number;
  project_id: number;
  replacement_text: string;
  story_title: string;
  story_introduction: string;
  story_description: string;
  video_id: string | null;
  video_type: "youtube" | "vimeo" | null;
  event_title: string;
  event_description: string;
  event_start_time: string;
  event_end_time: string;
  event_registration_link: string;
};

export const connection: Routes = {
  "GET connection_landing_pages": (request) => {
    // The page is sent as a list, so a project that has none gets an empty list and not a refusal.
    const rows = request.records.connectionLandingPages.where({ project_id: request.filter("project_id") });
    return paged(request, rows, (row) => resource("connection_landing_pages", row));
  },
};
