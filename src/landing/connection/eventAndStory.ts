import { Endpoints } from "../../core/Endpoints";
import { ApiClient, type ListDocument, titleGiven } from "../../core/http";
import { remoteList } from "../../core/lists";
import { knownProjectId } from "../../core/project";

/** The event and the story on a connection project's home. */
export interface EventAndStory {
  event_title: string;
  event_description: string;
  event_start_time: string;
  event_end_time: string;
  event_registration_link: string;
  /** Event and story show only with it. */
  replacement_text: string | null;
  story_title: string;
  story_introduction: string;
  story_description: string;
  video_id: string;
  /** "youtube"; anything else is Vimeo. */
  video_type: string;
}

/** One record at most. A project that may not have one is like a project without. */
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
