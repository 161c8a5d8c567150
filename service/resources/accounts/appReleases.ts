/*
 * Serves the first app release, or null as the data when the table is empty.
 */
import { resource } from "../../api/documents.ts";
import type { Routes } from "../../api/routes.ts";

export const appReleases: Routes = {
  "GET app_releases": ({ records }) => {
    const release = records.appReleases.all[0];
    return { data: release ? resource("app_releases", release) : null };
  },
};
