import { Config } from "../../core/Config";
import { inDocumentViewer } from "../../core/documentViewer";
import { Endpoints } from "../../core/Endpoints";
import { ApiClient, type ListDocument, type Resource } from "../../core/http";
import { cleaned } from "../../core/incoming";
import { recordOf, remoteList } from "../../core/lists";
import { openLink } from "../../core/openLink";
import { openPage } from "../../core/openPage";
import { knownProjectId } from "../../core/project";
import type { RootState, Thunk } from "../../core/state";
import type { AttachedMaterial, Material } from "../records";

/** Documents and pages that the project's staff recommend; each refers to its "external_materials" record. */
export const getProjectMaterials = remoteList("PROJECT_MATERIAL", {
  async call(_: undefined, { page, ...tools }) {
    const id = await knownProjectId(tools);
    const reply = await ApiClient.httpGet<ListDocument<AttachedMaterial>>(
      `${Endpoints.PROJECT_MATERIAL}?filter[attached_to]=${encodeURIComponent(id)},project&${page}`,
    );
    // Materials are found by their id alone: the service may name their type as it likes.
    const included = reply.data?.included?.map((each) => ({ ...each, type: "external_materials" }));
    return { ...reply, data: cleaned({ ...reply.data, included }) };
  },
  pageSize: 25,
});

/** The loaded materials. Skips deleted ones that the list still refers to. */
export const materialsAt = (state: RootState, rows: readonly Resource<AttachedMaterial>[]) =>
  rows
    .map(({ attributes }) => recordOf(state, "external_materials", attributes?.external_material_id))
    .filter((material) => material !== undefined);

/** PDFs open outside the app, unless their site has its own viewer; everything else opens in a web view. */
function opensOutside(url: string): boolean {
  const showsItself = Config.DOCUMENT_SITE !== "" && url.includes(Config.DOCUMENT_SITE);
  return url.includes(".pdf") && !showsItself;
}

export const openMaterial =
  ({ url = "", title }: Partial<Material>): Thunk<unknown> =>
  (dispatch) =>
    dispatch(opensOutside(url) ? openLink(inDocumentViewer(url)) : openPage(url, title));
