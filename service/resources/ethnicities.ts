/*
 * Serves the fixed list of ethnicities from a constant, without reading any records. Ids are
 * derived from the position in the list when a request comes in.
 */
import { resource } from "../api/documents.ts";
import { paged, type Routes } from "../api/routes.ts";

/** In the order of their ids, which count from 1. */
export const ETHNICITIES = [
  "English, Welsh, Scottish, Northern Irish or British",
  "Irish",
  "Gypsy or Irish Traveller",
  "Any other White background",
  "White and Black Caribbean",
  "White and Black African",
  "White and Asian",
  "Any other Mixed or Multiple ethnic background",
  "Indian",
  "Pakistani",
  "Bangladeshi",
  "Chinese",
  "Any other Asian Background",
  "African",
  "Caribbean",
  "Any other Black, African or Caribbean background",
  "Arab",
  "Any other ethnic group",
  "Prefer not to say",
];

export const ethnicities: Routes = {
  "GET ethnicities": (request) => {
    // The first entry gets id 1 and the last, "Prefer not to say", id 19. Inserting or moving an
    // entry would shift the ids after it and change the meaning of any that are already stored.
    const rows = ETHNICITIES.map((description, index) => ({ id: index + 1, description }));
    return paged(request, rows, (row) => resource("ethnicities", row));
  },
};
