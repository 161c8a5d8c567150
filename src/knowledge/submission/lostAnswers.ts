import { plainText } from "../../components/html/plainText";
import { Endpoints } from "../../core/Endpoints";
import { included } from "../../core/http";
import type { Thunk } from "../../core/state";
import type { DraftSection, Tried } from "./draft";
import { getEveryArticleOfMine, getMyPostedArticle } from "./ownArticles";

const isSame = ({ title, html }: Tried, other: { title?: string; text?: string }) =>
  title === (other.title ?? "") && plainText(html) === plainText(other.text);

/** Finds an article that was created although the response was lost. Avoids a duplicate on retry. */
export const findArticle =
  (tried: Tried): Thunk<Promise<string | undefined>> =>
  async (dispatch) => {
    const { data } = await dispatch(getEveryArticleOfMine());
    const [newest] = (data ?? [])
      .filter(
        ({ attributes = {} }) => attributes.state === "flagged" && (attributes.title ?? "") === tried.title,
      )
      .sort((one, other) => Number(other.id) - Number(one.id));
    if (!newest?.id) return undefined;
    const article = await dispatch(getMyPostedArticle(newest.id));
    const { title, intro } = article.data?.attributes ?? {};
    const isWhole = included(article, Endpoints.SECTION_ARTICLES).length > 0;
    return !isWhole && isSame(tried, { title, text: intro }) ? newest.id : undefined;
  };

/** The same for a section: one that the article has and the form doesn't know. */
export const findSection =
  (articleId: string, tried: Tried, known: readonly DraftSection[]): Thunk<Promise<string | undefined>> =>
  async (dispatch) => {
    const article = await dispatch(getMyPostedArticle(articleId));
    return included(article, Endpoints.SECTION_ARTICLES).find(
      ({ id, attributes = {} }) =>
        known.every((section) => section.id !== id) &&
        isSame(tried, { title: attributes.title, text: attributes.body }),
    )?.id;
  };
