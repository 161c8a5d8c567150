/*
 * Serves articles and news articles, which share one table and are told apart by kind, and lets
 * users submit articles, edit their own and like both sorts. Reading goes through articleResource,
 * which fills in picture addresses and turns the list of likers into a count and the reader's own
 * status. Writing goes through ownArticle and written, which check the author and limit the
 * fields. A submitted article gets its text from sections, which are separate rows added after the
 * article exists.
 */
import { type Resource, resource, unique } from "../../api/documents.ts";
import { refuse } from "../../api/refusal.ts";
import type { ApiRequest } from "../../api/request.ts";
import { paged, type Routes } from "../../api/routes.ts";
import { categoryIdsOf, categoryResource, found } from "./categories.ts";
import { toggled } from "./posts.ts";

export type Article = {
  id: number;
  /** News articles have the same fields and a date. */
  kind: "articles" | "news_articles";
  title: string;
  slug: string;
  intro: string;
  body: string;
  image_id: string | null;
  category_id: number | null;
  /**
   * These come on top of category_id; the category filter looks at both.
   */
  category_ids: number[];
  state: "published" | "flagged" | "rejected";
  featured: boolean;
  publication_date: string;
  /**
   * Likes given through the like routes, as user ids. The count sent to the app is like_count plus
   * the length of this list, so the two must not record the same like.
   */
  liked_by: number[];
  like_count: number;
  /** The author, if it was submitted in the app. */
  user_id: number | null;
  project_id: number | null;
};

/**
 * One part of an article, found through article_id; GET articles/:slug sends the sections along as
 * included resources.
 */
export type ArticleSection = {
  id: number;
  article_id: number;
  title: string;
  body: string;
  image_id: string | null;
  image_content_type: string | null;
  image_filename: string | null;
};

export const articles: Routes = {
  "GET articles": (request) => {
    const { records, user } = request;
    const category = request.filter("for_category");
    const search = request.filter("search");
    const project_id = request.filter("project_id");
    // With a project, users get their own submissions there in whatever state, so they can follow
    // a flagged or rejected one. Without a project, the list holds published articles by anyone.
    let rows = project_id
      ? records.articles.where({ kind: "articles", project_id, user_id: user.id })
      : records.articles.where({ kind: "articles", state: "published" });
    if (request.filter("featured")) rows = rows.filter(({ featured }) => featured);
    // The filter is text, so ids are turned into text as well. An article matches by its main
    // category or by an additional one.
    if (category) rows = rows.filter((row) => categoryIdsOf(row).map(String).includes(category));
    if (search) rows = found(rows, search);
    return paged(request, rows, articleResource(request), (page) =>
      unique(page.flatMap((row) => categoriesOf(request, row))),
    );
  },

  "GET articles/:slug": (request) => {
    const article = one(request);
    const sections = request.records.articleSections.where({ article_id: article.id });
    return {
      data: articleResource(request)(article),
      included: [...categoriesOf(request, article), ...sections.map(sectionResource(request))],
    };
  },

  "POST articles": (request) => {
    const { records, user, projectUser } = request;
    // The empty values stand in for fields that weren't sent. Those after written are fixed by the
    // service, so a new article starts out flagged and unfeatured, with the user as its author.
    // With four articles stored, the slug becomes "article-5".
    const article = records.articles.add({
      kind: "articles",
      slug: `article-${records.articles.all.length + 1}`,
      title: "",
      intro: "",
      body: "",
      image_id: null,
      category_id: null,
      category_ids: [],
      ...written(request),
      state: "flagged",
      featured: false,
      publication_date: records.clock.day(),
      liked_by: [],
      like_count: 0,
      user_id: user.id,
      project_id: projectUser.project_id,
    });
    return { data: articleResource(request)(article) };
  },

  "PATCH articles/:id": (request) => {
    // The author is checked before anything is assigned. Since written leaves state out, an edit
    // doesn't change whether the article is published.
    const article = ownArticle(request, request.param());
    return { data: articleResource(request)(Object.assign(article, written(request))) };
  },

  "POST article_sections": (request) => {
    // A section can be added to the user's own article only, so the article is fetched and checked
    // first.
    const article = ownArticle(request, request.text("article_id"));
    const section = request.records.articleSections.add({
      title: "",
      body: "",
      image_id: null,
      image_content_type: null,
      image_filename: null,
      ...writtenSection(request),
      article_id: article.id,
    });
    return { data: sectionResource(request)(section) };
  },

  "PATCH article_sections/:id": (request) => {
    const section = request.records.articleSections.get(request.param());
    // A section has no author of its own; the right to change it comes from its article.
    ownArticle(request, section.article_id);
    return { data: sectionResource(request)(Object.assign(section, writtenSection(request))) };
  },

  "GET news_articles": (request) => {
    const category_id = request.filter("category_id");
    // News is matched by its main category alone, whereas the list of articles also considers
    // category_ids.
    const rows = request.records.articles.where({ kind: "news_articles", category_id });
    return paged(request, rows, articleResource(request), (page) =>
      unique(page.flatMap((row) => categoriesOf(request, row))),
    );
  },

  "GET news_articles/:slug": (request) => {
    const article = one(request);
    return { data: articleResource(request)(article), included: categoriesOf(request, article) };
  },

  "POST articles/:id/like": (request) => like(request, true),
  "POST articles/:id/unlike": (request) => like(request, false),
  "POST news_articles/:id/like": (request) => like(request, true),
  "POST news_articles/:id/unlike": (request) => like(request, false),
};

function one(request: ApiRequest): Article {
  const { articles } = request.records;
  // The path part is tried as a slug first and then as an id, so links of either form work.
  const article = articles.first({ slug: request.param("slug") }) ?? articles.find(request.param("slug"));
  return article ?? refuse(404, "Article not found");
}

function like(request: ApiRequest, liked: boolean) {
  const article = request.records.articles.get(request.param());
  // Both directions share this: the flag says whether the user should be in the list afterwards,
  // and the list that toggled returns replaces the old one.
  article.liked_by = toggled(article.liked_by, request.user, liked);
  return { data: articleResource(request)(article) };
}

/** Stored texts contain relative picture URLs, as the service's host depends on the client. */
const withAddresses = (html: string, origin: string) => html.replaceAll('src="/', `src="${origin}/`);

/**
 * It takes the request first and returns a function of the row, so it can be passed straight to
 * map. articleResource is built the same way.
 */
const sectionResource =
  ({ origin }: ApiRequest) =>
  (row: ArticleSection) =>
    resource("article_sections", { ...row, body: withAddresses(row.body, origin) });

/**
 * The ids of those who liked the article stay out of the reply. With like_count 12, liked_by [3,
 * 8] and user 8 reading, it sends a count of 14 and like_status true.
 */
const articleResource =
  ({ origin, user }: ApiRequest) =>
  ({ kind, liked_by, like_count, ...article }: Article): Resource => ({
    ...resource(kind, {
      ...article,
      body: withAddresses(article.body, origin),
      like_count: like_count + liked_by.length,
      like_status: liked_by.includes(user.id),
      knowledge_url: `${origin}/site/${kind}/${article.slug}`,
    }),
    links: { self: `${origin}/api/${kind}/${article.id}` },
  });

/**
 * Only the main category is included, and an article without one adds nothing.
 */
const categoriesOf = ({ records }: ApiRequest, { category_id }: Article): Resource[] =>
  category_id === null ? [] : [categoryResource(records.categories.get(category_id))];

function ownArticle({ records, user }: ApiRequest, id: unknown): Article {
  const article = records.articles.get(id);
  // An article with no author has user_id null, which equals no user's id, so it can't be edited
  // through these routes.
  return article.user_id === user.id ? article : refuse(403, "Forbidden");
}

function written(request: ApiRequest): Partial<Article> {
  // Category ids may arrive as text, so they are taken out and converted separately.
  const { category_id, category_ids, ...sent } = request.changes<Article>(
    ...(["title", "intro", "image_id", "category_id", "category_ids"] as const),
  );
  // A category_id that wasn't sent adds no key, so the stored one survives. A null is kept and
  // clears the category, while "4" becomes 4. The list ["2", "5"] becomes [2, 5].
  return {
    ...sent,
    ...(category_id !== undefined && { category_id: category_id && Number(category_id) }),
    ...(category_ids && { category_ids: category_ids.map(Number) }),
  };
}

/**
 * The article_id is not among these fields, so an edit can't move a section to another article.
 */
const writtenSection = (request: ApiRequest) =>
  request.changes<ArticleSection>("title", "body", "image_id", "image_content_type", "image_filename");
