import { Endpoints } from "../../core/Endpoints";
import { ApiClient, type ListDocument, titleGiven } from "../../core/http";
import { remoteList } from "../../core/lists";
import { knownProjectId } from "../../core/project";
import type { EventAndStory } from "../records";

/** A list with at most one row. "Forbidden" counts as an empty list. */
export const getEventAndStoryDetails = remoteList("GET_EVENT_STORY", {
  async call(_: undefined, tools) {
    const path = `${Endpoints.CONNECTION_LANDING_PAGES}?filter[project_id]=${encodeURIComponent(await knownProjectId(tools))}`;
    try {
      return await ApiClient.httpGet<ListDocument<EventAndStory>>(`${path}&page[number]=1&page[size]=1`);
    } catch (reason) {
      if (titleGiven(reason) !== "Forbidden") throw reason;
      return { status: 403, headers: {}, data: { data: [] } };
    }
  },
});
