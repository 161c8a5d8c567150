import { fileFields, uploadOnce } from "../../core/attachments";
import { mayHaveArrived, type RecordDocument } from "../../core/http";
import { knownProjectId } from "../../core/project";
import type { Thunk } from "../../core/state";
import {
  type Draft,
  type DraftSection,
  detachedIfRewritten,
  htmlOf,
  type Illustration,
  isSectionWritten,
  type Tried,
  withSection,
} from "./draft";
import { findArticle, findSection } from "./lostAnswers";
import { saveArticle, saveSection } from "./ownArticles";

/** Uploads a newly chosen picture and returns the fields that refer to it. */
const newPicture =
  ({ picked }: Illustration): Thunk<Promise<object | undefined>> =>
  async (dispatch) =>
    picked && fileFields("image", await dispatch(uploadOnce(picked)));

interface Saving {
  /** Looks for a record created by an earlier attempt whose response was lost. */
  find(tried: Tried): Thunk<Promise<string | undefined>>;
  save(id: string | undefined): Thunk<Promise<RecordDocument>>;
  /** The texts that tell the record from others. */
  texts: Tried;
  /** Keeps in the draft which texts the server may have saved. */
  note(tried: Tried | undefined): void;
}

/** Creates a part of the article, or updates it if the server has it already. Idempotent on retry. Returns its id. */
const saveOnce =
  (
    part: { id?: string; tried?: Tried },
    { find, save, texts, note }: Saving,
  ): Thunk<Promise<string | undefined>> =>
  async (dispatch) => {
    const id = part.id ?? (part.tried && (await dispatch(find(part.tried))));
    // Before sending, as the app can be killed at any time.
    if (!id) note(texts);
    try {
      const reply = await dispatch(save(id));
      return id ?? reply?.data?.id;
    } catch (reason) {
      if (!id && !mayHaveArrived(reason)) note(part.tried);
      throw reason;
    }
  };

/**
 * Sends an article and then its sections, one by one. `keep` saves the progress in the draft, so that a retry continues
 * where the last attempt failed. Empty new sections aren't sent.
 */
export const sendArticle =
  (written: Draft, keep: (change: (draft: Draft) => Draft) => void): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const draft = detachedIfRewritten(written);
    if (draft !== written) keep(() => draft);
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
    const saving: Saving = {
      find: findArticle,
      save: (id) => saveArticle({ id, attributes }),
      texts: { title, html: attributes.intro },
      note: (tried) => keep((held) => ({ ...held, tried })),
    };
    const id = (await dispatch(saveOnce(draft, saving))) ?? "";
    keep((held) => ({ ...held, id, tried: saving.texts }));

    const sendSection = async (section: DraftSection) => {
      const { key, title, body, picture } = section;
      const fields = (await dispatch(newPicture(picture))) ?? picture.stored;
      const attributes = { title, body: htmlOf(body), article_id: id, ...fields };
      const saving: Saving = {
        find: (tried) => findSection(id, tried, sections),
        save: (id) => saveSection({ id, attributes }),
        texts: { title, html: attributes.body },
        note: (tried) => keep((held) => withSection(held, key, { tried })),
      };
      const sectionId = await dispatch(saveOnce(section, saving));
      keep((held) => withSection(held, key, { id: sectionId, isSent: true }));
    };
    const isDue = (section: DraftSection) => !section.isSent && (!!section.id || isSectionWritten(section));
    for (const section of sections.filter(isDue)) await sendSection(section);
  };
