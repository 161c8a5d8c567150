import { Endpoints } from "../../core/Endpoints";
import { ApiClient, firstTitle, type ListDocument, type Resource } from "../../core/http";
import type { Declared } from "../../core/incoming";
import { sharedRecords } from "../../core/lists";
import { errorHandler } from "../../core/messages";
import { remoteAction } from "../../core/remote";
import type { Thunk } from "../../core/state";
import { Strings } from "../../core/texts";
import type { Article, Category } from "../records";

// The hosted search returns titles only, so the record must be loaded by its title.
export const getSearchedDataPayload = remoteAction("GET_SEARCHED_DATA", {
  call: (title: string) =>
    ApiClient.httpGet<ListDocument<Article>>(
      `${Endpoints.ARTICLES}?filter[is_draft]=false&filter[search]=${encodeURIComponent(title)}&page[number]=1`,
    ),
  members: sharedRecords,
  message: firstTitle,
});
export const getCategorySearchedDataPayload = remoteAction("GET_CATEGORY_SEARCHED_DATA", {
  call: (title: string) =>
    ApiClient.httpGet<ListDocument<Category>>(
      `${Endpoints.CATEGORIES}?filter[search]=${encodeURIComponent(title)}`,
    ),
  members: sharedRecords,
  message: firstTitle,
});

/** Picks the record with exactly this title, or else the first. If there is none, the user is told. */
export const pickTitled =
  <Attributes extends Declared & { title?: string }>(
    { data }: ListDocument<Attributes>,
    title: string,
  ): Thunk<Resource<Attributes> | undefined> =>
  (dispatch) => {
    const found = data?.find(({ attributes }) => attributes?.title === title) ?? data?.[0];
    if (!found) dispatch(errorHandler(Strings.ORVELL_KNOWLEDGE_SCREEN.NO_RESULT_FOUND));
    return found;
  };
