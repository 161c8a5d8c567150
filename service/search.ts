import { Hono } from "hono";
import { found } from "./resources/community/categories.ts";
import type { Stage } from "./stage.ts";

type Query = {
  indexName: string;
  query: string;
  hitsPerPage?: number;
  /** Inserted before and after the matching part of a title. */
  highlightPreTag?: string;
  highlightPostTag?: string;
};

/** Stands in for the hosted search, with the features that the knowledge base uses. */
export function searchRoutes(stage: Stage): Hono {
  const app = new Hono();

  app.post("/1/indexes/*/queries", async (context) => {
    // The search client sends JSON as text/plain, which avoids a CORS preflight.
    const { requests } = JSON.parse(await context.req.text()) as { requests: Query[] };
    return context.json({ results: requests.map((request) => answer(stage, request)) });
  });

  return app;
}

function answer({ records }: Stage, asked: Query) {
  const { indexName, query, hitsPerPage = 20, highlightPreTag = "<em>", highlightPostTag = "</em>" } = asked;
  const rows = indexName.startsWith("categories")
    ? found([...records.categories.all], query).map(({ title, icon_id }) => ({ title, icon_id }))
    : found(records.articles.where({ kind: "articles", state: "published" }), query).map(
        ({ title, image_id }) => ({
          title,
          image_id,
        }),
      );
  const hits = rows.slice(0, hitsPerPage).map((row, index) => {
    const at = row.title.toLowerCase().indexOf(query.toLowerCase());
    const match = row.title.slice(at, at + query.length);
    const value = match ? row.title.replace(match, highlightPreTag + match + highlightPostTag) : row.title;
    const title = {
      value,
      matchLevel: match ? "full" : "none",
      matchedWords: match ? [query.toLowerCase()] : [],
    };
    return { ...row, objectID: String(index), _highlightResult: { title } };
  });
  const nbPages = Math.ceil(rows.length / hitsPerPage);
  return { hits, nbHits: rows.length, page: 0, nbPages, hitsPerPage, query, index: indexName };
}
