import { type LiteClient, liteClient } from "algoliasearch/lite";
import { Config } from "../../core/Config";
import { record, text } from "../../core/incoming";

export type Index = "articles" | "categories";

const indexNames: Record<Index, string> = {
  articles: Config.ALGOLIA_FEATURED_ARTICLE_OPTION.INDEX_NAME,
  categories: Config.ALGOLIA_CATEGORY_OPTION.INDEX_NAME,
};

/** A search result. Its title is split into parts, with the matching ones marked. */
export interface Hit {
  title: string;
  parts: { text: string; isMatch: boolean }[];
  image_id?: string;
}

// Private-use characters as highlight tags: they can't occur in a title.
const [matchBegins, matchEnds] = ["\uE000", "\uE001"];

const partsOf = (marked: string): Hit["parts"] =>
  marked
    .split(matchBegins)
    .flatMap((piece, place) => {
      const [match = "", rest] = piece.split(matchEnds);
      return rest === undefined || place === 0
        ? [{ text: piece, isMatch: false }]
        : [
            { text: match, isMatch: true },
            { text: rest, isMatch: false },
          ];
    })
    .filter(({ text }) => text !== "");

// In milliseconds. The client's default of one second is too short for slow mobile networks.
const timeouts = { connect: 10_000, read: 15_000, write: 15_000 };

let client: LiteClient | undefined;

function searchClient(): LiteClient {
  const { APP_ID, API_KEY } = Config.ALGOLIA_DEFAULTS;
  const own = /^(https?):\/\/(.+?)\/*$/.exec(Config.SEARCH_URL ?? "");
  const [, protocol, url = ""] = own ?? [];
  const hosts = own && [{ url, protocol: protocol as "http" | "https", accept: "readWrite" as const }];
  client ??= liteClient(APP_ID, API_KEY, { timeouts, ...(hosts && { hosts }) });
  return client;
}

/** The client caches responses as long as the app runs, which would hide new articles. */
export const forgetAnswers = () => void client?.clearCache();

const found = record("hit", {
  title: text,
  image_id: text,
  icon_id: text,
  _highlightResult: record("marked hit", { title: record("marked title", { value: text }) }),
});

/** The ten best results for the text typed so far. */
export async function search(index: Index, query: string): Promise<Hit[]> {
  const { results } = await searchClient().searchForHits({
    requests: [
      {
        indexName: indexNames[index],
        query,
        hitsPerPage: 10,
        highlightPreTag: matchBegins,
        highlightPostTag: matchEnds,
      },
    ],
  });
  return (results[0]?.hits ?? []).flatMap((hit) => {
    const { title, image_id, icon_id, _highlightResult } = found(hit) ?? {};
    if (!title) return [];
    const marked = _highlightResult?.title?.value || title;
    return [{ title, parts: partsOf(marked), image_id: image_id || icon_id || undefined }];
  });
}
