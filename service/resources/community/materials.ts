/*
 * Lists the external materials attached to a project, together with the materials themselves. The
 * attachment rows are the main data, and the last callback given to paged follows each row's
 * external_material_id to the material it points to.
 */
import { resource } from "../../api/documents.ts";
import { paged, type Routes } from "../../api/routes.ts";

export type ExternalMaterial = { id: number; title: string; intro: string; url: string };
export type AttachedExternalMaterial = { id: number; project_id: number; external_material_id: number };

export const materials: Routes = {
  "GET attached_external_materials": (request) => {
    const { records, origin } = request;
    // Only the first id of a comma-separated list counts: "12,15" selects the attachments of
    // project 12.
    const project_id = request.filter("attached_to")?.split(",")[0];
    return paged(
      request,
      records.attachedExternalMaterials.where({ project_id }),
      (row) => resource("attached_external_materials", row),
      (page) =>
        page.map(({ external_material_id }) => {
          const material = records.externalMaterials.get(external_material_id);
          // A relative url is resolved against the request's origin, while an absolute one keeps
          // its own host. The spread builds a new object, so the stored material keeps its url as
          // it was.
          return resource("external_materials", { ...material, url: new URL(material.url, origin).href });
        }),
    );
  },
};
