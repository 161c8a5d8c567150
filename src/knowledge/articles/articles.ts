import { Endpoints } from "../../core/Endpoints";
import { ApiClient, type ListDocument, type RecordDocument, withRecord } from "../../core/http";
import { remoteList } from "../../core/lists";
import type { Article, Section } from "../records";

type Articles = ListDocument<Article>;

/** Recommended articles. Those without a category aren't ready to be shown. */
export const getArticles = remoteList("GET_FEATURED_ARTICLES", {
  call: (_: undefined, { page }) =>
    ApiClient.httpGet<Articles>(
      `${Endpoints.ARTICLES}?filter[draft]=false&filter[featured]=true&include=category&${page}`,
    ),
  pageSize: 10,
  belongs: ({ category_id }) => !!category_id,
});

/** The newest articles of a category. Screens load the first page only. */
const ofCategory = (name: string, pageSize: number) =>
  remoteList(name, {
    call: (categoryId: string, { page }) =>
      ApiClient.httpGet<Articles>(
        `${Endpoints.ARTICLES}?filter[for_category]=${encodeURIComponent(categoryId)}` +
          `&filter[is_draft]=false&include=category&${page}`,
      ),
    pageSize,
  });
export const getRelatedNewsArticle = ofCategory("GET_RELATED_ARTICLES", 10);
export const getArticlesForCategories = ofCategory("GET_ARTICLE_CATEGORY", 13);

export const getNewsArticlesForCategories = remoteList("GET_NEWS_ARTICLE_CATEGORIES", {
  call: (categoryId: string, { page }) =>
    ApiClient.httpGet<Articles>(
      `${Endpoints.NEWS_ARTICLES}?filter[category_id]=${encodeURIComponent(categoryId)}` +
        `&filter[is_draft]=false&include=category&${page}`,
    ),
  pageSize: 1,
});

export interface ArticleKey {
  type: string;
  slug: string;
}

/** Loads an article, then its sections. */
export const openArticle = remoteList("GET_ARTICLES", {
  async call({ type, slug }: ArticleKey) {
    const isNews = type === Endpoints.NEWS_ARTICLES;
    const [path, parts] = isNews ? [type, "category"] : [Endpoints.ARTICLES, "category,sections"];
    const reply = await ApiClient.httpGet<RecordDocument<Article>>(
      `${path}/${encodeURIComponent(slug)}?include=${parts}`,
    );
    const { data: article, included = [] } = withRecord(reply.data);
    const sections = included.filter((record) => record?.type === Endpoints.SECTION_ARTICLES);
    return { ...reply, data: { data: [article, ...sections], included } as ListDocument<Article & Section> };
  },
});
