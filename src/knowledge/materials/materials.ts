import { Endpoints } from "../../core/Endpoints";
import { Abandoned, ApiClient, type ListDocument } from "../../core/http";
import { remoteList } from "../../core/lists";
import { deviceStorage } from "../../core/storage";

/** Documents and pages that the project's staff recommend; each names its "external_materials" record. */
export const getProjectMaterials = remoteList("PROJECT_MATERIAL", {
  async call(_: undefined, { page }) {
    const id = await deviceStorage.read("PROJECT_ID");
    if (!id) throw new Abandoned("No project is known yet");
    return ApiClient.httpGet<ListDocument<{ external_material_id: number }>>(
      `${Endpoints.PROJECT_MATERIAL}?filter[attached_to]=${encodeURIComponent(id)},project&${page}`,
    );
  },
  pageSize: 25,
});
