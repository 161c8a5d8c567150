import { Endpoints } from "../../core/Endpoints";
import { ApiClient, type ListDocument } from "../../core/http";
import { remoteList } from "../../core/lists";
import { of } from "../goals";

/** What a mentoring pair achieved. */
interface Recap {
  total_active_days: number | string;
  messages_exchanged: number | string;
  video_call_minutes: number | string;
}

/** The figures of one mentee's mentorship, as a list of one. */
export const getOffBoardingsRecapDetails = remoteList("GET_OFFBOARDINGS_DATA", {
  call: async (projectUserId: string) =>
    ApiClient.httpGet<ListDocument<Recap>>(`${Endpoints.OFF_BOARDINGS}/${of(projectUserId)}`),
});
