import { Endpoints } from "../core/Endpoints";
import { Abandoned, ApiClient, firstTitle, type ListDocument } from "../core/http";
import { remoteAction } from "../core/remote";
import { deviceStorage } from "../core/storage";

export type Materials = ListDocument<{ external_material_id: number }>;

function joined(held: Materials | [], page: Materials): Materials {
  if (Array.isArray(held)) return page;
  if (!page.data?.length || !page.included?.length) return held;
  return {
    ...held,
    data: [...(held.data ?? []), ...page.data],
    included: [...(held.included ?? []), ...page.included],
    meta: page.meta,
  };
}

/** Documents and pages that the project's staff recommend, page by page. */
export const getProjectMaterials = remoteAction("PROJECT_MATERIAL", {
  async call(page: number) {
    const id = await deviceStorage.read("PROJECT_ID");
    if (!id) throw new Abandoned("No project is known yet");
    return ApiClient.httpGet<Materials>(
      `${Endpoints.PROJECT_MATERIAL}?filter[attached_to]=${encodeURIComponent(id)},project` +
        `&page[number]=${page}&page[size]=25`,
    );
  },
  payload: "projectMaterialPayload",
  members: (page, _, { getProjectMaterial }) => ({
    projectMaterialPayload: joined(getProjectMaterial.projectMaterialPayload, page),
  }),
  message: firstTitle,
});

export const resetProjectMaterialData = () => ({ type: "CLEAR_PROJECT_MATERIAL_DATA" });
