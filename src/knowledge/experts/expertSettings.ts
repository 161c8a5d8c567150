import { createSelector } from "@reduxjs/toolkit";
import { Config } from "../../core/Config";
import { Endpoints } from "../../core/Endpoints";
import { ApiClient, type Document, firstRecord, firstTitle, included, type Resource } from "../../core/http";
import { knownProjectId, projectRecord } from "../../core/project";
import { remoteAction } from "../../core/remote";
import type { RootState } from "../../core/state";
import type { ExpertSettings } from "../records";

type Settings = Document<Resource<ExpertSettings>[]>;

/** Loads the project's word for its experts, and the experts. */
export const getAskGraduateDetail = remoteAction("GET_ASK_GRADUATE", {
  async call(_: undefined, tools) {
    const id = await knownProjectId(tools);
    return ApiClient.httpGet<Settings>(
      `${Endpoints.ASK_GRADUATE}?filter[project_id]=${encodeURIComponent(id)}&include=graduates`,
    );
  },
  payload: "getAskGraduateDetailsPayload",
  held: (state): Settings | null => state.askGraduateCardReducer.getAskGraduateDetailsPayload,
  message: firstTitle,
});

/** The project's word for an expert; undefined if it uses the app's default. */
export function expertWord(settings: Settings | null | undefined): string | undefined {
  const { replacement_text_enabled, replacement_text } = firstRecord(settings)?.attributes ?? {};
  return replacement_text_enabled ? replacement_text : undefined;
}
export const listedExperts = (settings: Settings | null | undefined) =>
  included(settings, Endpoints.GRADUATES);
export const activeExperts = (settings: Settings | null | undefined) =>
  listedExperts(settings).filter(({ attributes }) => attributes?.state === "active");

function expertView(settings: Settings | null) {
  const [expert] = activeExperts(settings);
  const { image_id, title, name, description } = expert?.attributes ?? {};
  return {
    askGraduatesEnabled: true,
    expertTitle: firstRecord(settings) && (expertWord(settings) ?? "Graduate"),
    expertIsAvailable: expert !== undefined,
    expertImageURL: image_id ? Config.IMAGE_SERVER_CDN + image_id : null,
    expertSubtitle: title ?? null,
    expertName: name?.split(" ")[0],
    expertImageAvailable: expert && !!image_id,
    imageId: image_id,
    name,
    description,
  };
}
type ExpertView = ReturnType<typeof expertView>;

/** What home and the drawer show of the project's experts. */
export const setAskGraduateVariables: (state: RootState) => Partial<ExpertView> = createSelector(
  [
    (state: RootState) => projectRecord(state)?.attributes?.ask_graduate_enabled,
    (state: RootState) => expertSettings(state),
  ],
  (enabled, settings) => (enabled ? expertView(settings) : { askGraduatesEnabled: enabled }),
);

export const expertSettings = (state: RootState) => state.askGraduateCardReducer.getAskGraduateDetailsPayload;

/** The project's word for its experts. The membership is the fallback until the settings are loaded. */
export function wordForExperts(state: RootState): string | undefined {
  const data = included(state.profile.projectUserPayload, Endpoints.ASK_GRADUATE);
  return expertWord(expertSettings(state) ?? { data: [...data] });
}
