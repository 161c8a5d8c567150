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

/** What the user has submitted in this project, whatever became of it. */
export const getMyArticle = remoteList("GET_MY_ARTICLES", {
  call: (_: undefined, { page, ...tools }) => ownArticles(tools, page),
  pageSize: 10,
});

/** The same at once, to look for one of them. */
export const getEveryArticleOfMine = remoteAction("GET_EVERY_ARTICLE_OF_MINE", {
  call: (_: undefined, tools) => ownArticles(tools, "page[number]=1&page[size]=1000"),
  message: firstTitle,
});

/** All categories; each names its sub-categories, which come beside them. */
export const getCategoriesPayload = remoteList("GET_SUBMIT_ARTICLE_CATEGORIES", {
  async call() {
    const reply = await ApiClient.httpGet<ListDocument<Category>>(
      `${Endpoints.CATEGORIES}?filter[type]=category&include=subcategories`,
    );
    if (!reply.data?.included) throw { status: reply.status, data: {} } satisfies Failure;
    return reply;
  },
});

/** One of the user's own, with its sections beside it. */
export const getMyPostedArticle = remoteAction("GET_MY_POSTED_ARTICLE", {
  call: (id: string) =>
    ApiClient.httpGet<RecordDocument<Article>>(`${Endpoints.ARTICLES}/${encodeURIComponent(id)}`),
  accept: withRecord,
});

interface Sent {
  /** Of what the service has already; without it something new is made. */
  id: string | undefined;
  attributes: object;
}

/** Makes something new, or changes what is there. */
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

/** Its id is needed for the sections. */
export const saveArticle = sending(
  Endpoints.ARTICLES,
  { post: "POST_MY_ARTICLES", patch: "PATCH_MY_ARTICLES" },
  withRecord,
);
export const saveSection = sending(Endpoints.SECTION_ARTICLES, {
  post: "POST_MY_SECTION_ARTICLES",
  patch: "PATCH_MY_SECTION_ARTICLES",
});
