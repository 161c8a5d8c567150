import { Endpoints } from "../../core/Endpoints";
import { ApiClient, type ListDocument } from "../../core/http";
import { remoteList } from "../../core/lists";
import { ofMember } from "../goals";
import type { Recap } from "../records";

/** Statistics of a mentorship, as a list with one row. */
export const getOffBoardingsRecapDetails = remoteList("GET_OFFBOARDINGS_DATA", {
  call: async (projectUserId: string) =>
    ApiClient.httpGet<ListDocument<Recap>>(`${Endpoints.OFF_BOARDINGS}/${ofMember(projectUserId)}`),
});
