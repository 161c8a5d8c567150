import { Endpoints } from "../../core/Endpoints";
import { Abandoned, ApiClient } from "../../core/http";
import { currentProjectId, role } from "../../core/project";
import { remoteAction } from "../../core/remote";
import type { Thunk } from "../../core/state";
import { getAskGraduateDetail } from "../../knowledge/data";
import type { LandingPageDocument } from "../records";

/** The project's page for the user's role. A project may have none. */
export const getLandingPageDetails = remoteAction("GET_LANDING_PAGE_DETAILS", {
  async call(_: undefined, { getState }) {
    const id = await currentProjectId(getState());
    const name = role(getState());
    if (!id || !name) throw new Abandoned("Nobody is known to be here yet");
    return ApiClient.httpGet<LandingPageDocument>(
      `${Endpoints.LANDING_PAGES}?filter[project_id]=${encodeURIComponent(id)}&filter[role]=${name}` +
        "&page[number]=1&page[size]=1",
    );
  },
  payload: "landingPageDetails",
});

/** Loads the project's page. The experts follow in the background: no home screen that loads this shows them. */
export const getHomePage = (): Thunk<Promise<unknown>> => async (dispatch) => {
  await dispatch(getLandingPageDetails());
  dispatch(getAskGraduateDetail.inBackground());
};
