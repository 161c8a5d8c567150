import { fileFields, uploadOnce } from "../../core/attachments";
import { knownProjectId } from "../../core/project";
import type { Thunk } from "../../core/state";
import {
  type Draft,
  type DraftSection,
  htmlOf,
  type Illustration,
  isSectionWritten,
  withSection,
} from "./draft";
import { saveArticle, saveSection } from "./ownArticles";

/** The fields that name a newly chosen picture, which is uploaded first. */
const newPicture =
  ({ picked }: Illustration): Thunk<Promise<object | undefined>> =>
  async (dispatch) =>
    picked && fileFields("image", await dispatch(uploadOnce(picked)));

const sendSection =
  (articleId: string, { id, title, body, picture }: DraftSection): Thunk<Promise<string | undefined>> =>
  async (dispatch) => {
    const fields = (await dispatch(newPicture(picture))) ?? picture.stored;
    const attributes = { title, body: htmlOf(body), article_id: articleId, ...fields };
    const reply = await dispatch(saveSection({ id, attributes }));
    return id ?? reply?.data?.id;
  };

/**
 * Sends an article and then its sections, one after the other. `keep` notes in the form what the service has by now:
 * after a failure the next try goes on with that. New sections in which nothing stands stay here.
 */
export const sendArticle =
  (draft: Draft, keep: (change: (draft: Draft) => Draft) => void): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { categoryId = null, subCategoryIds, title, intro, cover, sections } = draft;
    const attributes = {
      category_id: categoryId,
      category_ids: subCategoryIds,
      featured: 0,
      intro: htmlOf(intro),
      is_draft: "true",
      project_id: await knownProjectId({ getState }),
      title,
      ...(await dispatch(newPicture(cover))),
    };
    const reply = await dispatch(saveArticle({ id: draft.id, attributes }));
    const id = draft.id ?? reply.data?.id ?? "";
    keep((held) => ({ ...held, id }));
    const isDue = (section: DraftSection) => !section.isSent && (!!section.id || isSectionWritten(section));
    for (const section of sections.filter(isDue)) {
      const sectionId = await dispatch(sendSection(id, section));
      keep((held) => withSection(held, section.key, { id: sectionId, isSent: true }));
    }
  };
