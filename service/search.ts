import { Hono } from "hono";
import { found } from "./resources/community/categories.ts";
import type { Stage } from "./stage.ts";

type Query = {
  indexName: string;
  query?: string;
  hitsPerPage?: number;
  highlightPreTag?: string;
  highlightPostTag?: string;
  /** The same once more, as the query of an address. */
  params?: string;
};

/** The hosted search, as far as the knowledge base asks for it. */
export function searchRoutes(stage: Stage): Hono {
  const app = new Hono();

  app.post("/1/indexes/*/queries", async (context) => {
    // Its client sends text so that browsers need no pre-flight.
    const { requests } = JSON.parse(await context.req.text()) as { requests: Query[] };
    return context.json({ results: requests.map((request) => answer(stage, request)) });
  });

  return app;
}

function answer({ records }: Stage, { indexName, params = "", ...asked }: Query) {
  const settings = new URLSearchParams(params);
  const query = asked.query ?? settings.get("query") ?? "";
  const hitsPerPage = asked.hitsPerPage ?? Number(settings.get("hitsPerPage") ?? 20);
  const [before, after] = [
    asked.highlightPreTag ?? settings.get("highlightPreTag") ?? "<em>",
    asked.highlightPostTag ?? settings.get("highlightPostTag") ?? "</em>",
  ];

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
    const value = match ? row.title.replace(match, before + match + after) : row.title;
    const title = {
      value,
      matchLevel: match ? "full" : "none",
      matchedWords: match ? [query.toLowerCase()] : [],
    };
    return { ...row, objectID: String(index), _highlightResult: { title } };
  });
  const nbPages = Math.ceil(rows.length / hitsPerPage);
  return { hits, nbHits: rows.length, page: 0, nbPages, hitsPerPage, query, params, index: indexName };
}
