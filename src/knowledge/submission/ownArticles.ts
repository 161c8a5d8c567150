import { Endpoints } from "../../core/Endpoints";
import {
  ApiClient,
  type Failure,
  firstTitle,
  type ListDocument,
  type RecordDocument,
  requestBody,
  withRecord,
} from "../../core/http";
import { remoteList } from "../../core/lists";
import { knownProjectId } from "../../core/project";
import { remoteAction, type Tools } from "../../core/remote";
import type { Article, Category } from "../records";

const ownArticles = async (tools: Pick<Tools, "getState">, page: string) =>
  ApiClient.httpGet<ListDocument<Article>>(
    `${Endpoints.ARTICLES}?filter[project_id]=${encodeURIComponent(await knownProjectId(tools))}&${page}`,
  );

/** The articles that the user has submitted in this project, in any state. */
export const getMyArticle = remoteList("GET_MY_ARTICLES", {
  call: (_: undefined, { page, ...tools }) => ownArticles(tools, page),
  pageSize: 10,
});

/** The same in a single request, to find one of them. */
export const getEveryArticleOfMine = remoteAction("GET_EVERY_ARTICLE_OF_MINE", {
  call: (_: undefined, tools) => ownArticles(tools, "page[number]=1&page[size]=1000"),
  message: firstTitle,
});

/** All categories, with their sub-categories included. */
export const getCategoriesPayload = remoteList("GET_SUBMIT_ARTICLE_CATEGORIES", {
  async call() {
    const reply = await ApiClient.httpGet<ListDocument<Category>>(
      `${Endpoints.CATEGORIES}?filter[type]=category&include=subcategories`,
    );
    if (!reply.data?.included) throw { status: reply.status, data: {} } satisfies Failure;
    return reply;
  },
});

/** One of the user's own articles, with its sections included. */
export const getMyPostedArticle = remoteAction("GET_MY_POSTED_ARTICLE", {
  call: (id: string) =>
    ApiClient.httpGet<RecordDocument<Article>>(`${Endpoints.ARTICLES}/${encodeURIComponent(id)}`),
  accept: withRecord,
});

interface Sent {
  /** Undefined creates a new record. */
  id: string | undefined;
  attributes: object;
}

/** Creates a record, or updates an existing one. */
const sending = (
  path: string,
  names: { post: string; patch: string },
  accept?: (reply: RecordDocument) => RecordDocument,
) => {
  const post = remoteAction(names.post, {
    call: ({ attributes }: Sent) => ApiClient.httpPost<RecordDocument>(path, requestBody(path, attributes)),
    accept,
    message: firstTitle,
  });
  const patch = remoteAction(names.patch, {
    call: ({ id = "", attributes }: Sent) =>
      ApiClient.httpPatch<RecordDocument>(`${path}/${encodeURIComponent(id)}`, {
        ...requestBody(path, attributes, id),
        id,
      }),
    message: firstTitle,
  });
  return (sent: Sent) => (sent.id ? patch(sent) : post(sent));
};

/** Returns the article with its id, which the sections need. */
export const saveArticle = sending(
  Endpoints.ARTICLES,
  { post: "POST_MY_ARTICLES", patch: "PATCH_MY_ARTICLES" },
  withRecord,
);
export const saveSection = sending(Endpoints.SECTION_ARTICLES, {
  post: "POST_MY_SECTION_ARTICLES",
  patch: "PATCH_MY_SECTION_ARTICLES",
});
