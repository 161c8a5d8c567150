/*
 * Lists the categories that articles are filed under, narrowed by whichever filters are given, and
 * links each one to its direct subcategories. The filters build on each other, so a category has
 * to pass every one that was sent. The helpers for an article's category ids and for searching
 * titles are shared with the articles.
 */
import { type Resource, resource, toMany } from "../../api/documents.ts";
import { paged, type Routes } from "../../api/routes.ts";

export type Category = {
  id: number;
  title: string;
  slug: string;
  color: string;
  icon_id: string;
  description: string;
  parent_category_id: number | null;
  essential: boolean;
};

export const categories: Routes = {
  "GET categories": (request) => {
    const { records } = request;
    const essential = request.filter("essential");
    const parent = request.filter("parent_category_id");
    const slug = request.filter("slug");
    const search = request.filter("search");
    let rows = [...records.categories.all];
    // The type "category" means the top level: rows with a parent are dropped.
    if (request.filter("type") === "category")
      rows = rows.filter(({ parent_category_id }) => !parent_category_id);
    if (essential) rows = rows.filter((row) => String(row.essential) === essential);
    if (parent) rows = rows.filter(({ parent_category_id }) => String(parent_category_id) === parent);
    if (slug) rows = rows.filter((row) => row.slug === slug);
    if (search) rows = found(rows, search);
    if (request.filter("with_articles")) {
      // A category counts as used if a published article or news article has it as main or
      // additional category. The set is built once, so the articles aren't searched again for each
      // row.
      const used = new Set(records.articles.where({ state: "published" }).flatMap(categoryIdsOf));
      rows = rows.filter(({ id }) => used.has(id));
    }

    // This looks in the full table, so subcategories appear even if the filters removed them from
    // the list.
    const below = (row: Category) => records.categories.where({ parent_category_id: row.id });
    return paged(
      request,
      rows,
      (row) => ({
        ...categoryResource(row),
        relationships: { subcategories: toMany("categories", below(row)) },
      }),
      (page) => (request.query.get("include") ? page.flatMap(below).map(categoryResource) : []),
    );
  },
};

export const categoryResource = (row: Category): Resource => resource("categories", row);

/**
 * The two fields needed to combine ids: 3 with [5, 7] gives [3, 5, 7], and null with [5, 7] gives
 * [5, 7].
 */
type Filed = { category_id: number | null; category_ids: number[] };
/** The article's main category and its additional ones. */
export const categoryIdsOf = ({ category_id, category_ids }: Filed) =>
  category_id === null ? category_ids : [category_id, ...category_ids];

/** Sorts exact matches of the title first. */
export function found<R extends { title: string }>(rows: R[], search: string): R[] {
  const wanted = search.toLowerCase();
  const isExact = ({ title }: R) => Number(title.toLowerCase() === wanted);
  // Filtering makes a new array, so sorting leaves the caller's rows in place. Searching "art" in
  // "Modern art", "Art", "Party" gives "Art", "Modern art", "Party", as the other matches keep
  // their order.
  return rows
    .filter(({ title }) => title.toLowerCase().includes(wanted))
    .sort((one, other) => isExact(other) - isExact(one));
}
