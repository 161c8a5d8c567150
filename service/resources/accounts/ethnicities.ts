/*
 * Serves a fixed list of ethnic groups and turns a submitted name back into its id. Ids are
 * positions in `NAMES`, so new entries belong at the end: inserting one earlier would shift the
 * ids after it and change the meaning of those already stored.
 */
import { resource } from "../../api/documents.ts";
import { paged, type Routes } from "../../api/routes.ts";

/** Ordered by id, starting with 1. */
const NAMES: [english: string, welsh: string][] = [
  [
    "English, Welsh, Scottish, Northern Irish or British",
    "Cymreig, Saesnig, Albanaidd, Gogledd Iwerddon neu Brydeinig",
  ],
  ["Irish", "Gwyddelig"],
  ["Gypsy or Irish Traveller", "Sipsi neu Deithiwr Gwyddelig"],
  ["Any other White background", "Unrhyw gefndir Gwyn arall"],
  ["White and Black Caribbean", "Gwyn a Du Caribïaidd"],
  ["White and Black African", "Gwyn a Du Affricanaidd"],
  ["White and Asian", "Gwyn ac Asiaidd"],
  ["Any other Mixed or Multiple ethnic background", "Unrhyw gefndir cymysg neu aml-ethnig arall"],
  ["Indian", "Indiaidd"],
  ["Pakistani", "Pacistanaidd"],
  ["Bangladeshi", "Bangladeshaidd"],
  ["Chinese", "Tsieineaidd"],
  ["Any other Asian Background", "Unrhyw gefndir Asiaidd arall"],
  ["African", "Affricanaidd"],
  ["Caribbean", "Caribïaidd"],
  [
    "Any other Black, African or Caribbean background",
    "Unrhyw gefndir Du, Du Prydeinig neu Garibïaidd arall",
  ],
  ["Arab", "Arabaidd"],
  ["Any other ethnic group", "Unrhyw grŵp ethnig arall"],
  ["Prefer not to say", "Mae’n well gen i beidio â dweud"],
];

export const ethnicities: Routes = {
  "GET ethnicities": (request) => {
    // Sends the English names only; index 1, "Irish", becomes id 2.
    const rows = NAMES.map(([description], index) => ({ id: index + 1, description }));
    return paged(request, rows, (row) => resource("ethnicities", row));
  },
};

/** Forms send the displayed name, in either language. */
export function ethnicityId(name: string): number | null {
  // Apart from outer spaces the match is exact, including case: " Gwyddelig " gives place 1 and so
  // id 2.
  const place = NAMES.findIndex((names) => names.includes(name.trim()));
  // Without this check, the -1 for an unknown name would become id 0.
  return place < 0 ? null : place + 1;
}
