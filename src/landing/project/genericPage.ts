import { Endpoints } from "../../core/Endpoints";
import { ApiClient, isEmptyList } from "../../core/http";
import { role } from "../../core/project";
import { remoteAction } from "../../core/remote";
import { Strings } from "../../core/texts";
import type { GenericPageDocument } from "../records";

const roleIds: Record<string, number> = { mentee: 3, mentor: 2 };

/** The service's page for a role and language. Each request returns a random one. */
export const getGenericPageDetails = remoteAction("GET_GENERIC_PAGE_DETAILS", {
  call(_: undefined, { getState }) {
    const id = roleIds[role(getState()) ?? ""] ?? 1;
    const language = Strings.getLanguage() === "en" ? "en" : "dy";
    return ApiClient.httpGet<GenericPageDocument>(
      `${Endpoints.GENERIC_LANDING_PAGES}?filter[project_role_id]=${id}&filter[language]=${language}&filter[random]=true`,
    );
  },
  payload: "genericPageDetails",
  // Keep the current page if the answer is empty.
  accept: (document, { getState }) =>
    (isEmptyList(document) && getState().getGenericPageDetailsReducer.genericPageDetails) || document,
});
