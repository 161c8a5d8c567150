import { plainText } from "../../components/html/plainText";
import type { FileData } from "../../core/device";
import { Endpoints } from "../../core/Endpoints";
import { escaped } from "../../core/formatting";
import { included, type RecordDocument } from "../../core/http";
import type { Article, Section } from "../records";

/** A text field. The original HTML is sent back unchanged unless the user edits the text. */
export interface Written {
  text: string;
  html?: string;
}

/** A picture field. The server can replace a saved picture, but not remove it. */
export interface Illustration {
  picked?: FileData;
  stored?: Partial<Pick<Section, "image_id" | "image_filename" | "image_content_type">>;
}

/** What was sent without getting a response yet. The server may have saved it. */
export interface Tried {
  title: string;
  html: string;
}

export interface DraftSection {
  /** Key in the form. */
  key: string;
  /** Set once it is saved on the server. */
  id?: string;
  tried?: Tried;
  title: string;
  body: Written;
  picture: Illustration;
  /** The server has the current values. */
  isSent?: boolean;
}

export interface Draft {
  /** Set once it is saved on the server. */
  id?: string;
  tried?: Tried;
  /** True when editing an article that was submitted earlier. */
  isEdited: boolean;
  categoryId?: string;
  subCategoryIds: readonly string[];
  title: string;
  intro: Written;
  cover: Illustration;
  sections: readonly DraftSection[];
}

let sections = 0;
const nextKey = () => {
  sections += 1;
  // Drafts are restored after a restart, when the counter begins at 0 again. The time keeps keys unique.
  return `section ${Date.now()}.${sections}`;
};
export const emptySection = (): DraftSection => ({
  key: nextKey(),
  title: "",
  body: { text: "" },
  picture: {},
});
export const emptyDraft = (): Draft => ({
  isEdited: false,
  subCategoryIds: [],
  title: "",
  intro: { text: "" },
  cover: {},
  sections: [emptySection()],
});

const holds = (texts: string[], { picked }: Illustration) => !!picked || texts.some((text) => text.trim());

export const isSectionWritten = ({ title, body, picture }: DraftSection) =>
  holds([title, body.text], picture);
/** Whether the draft has content that could be lost. */
export const isWritten = ({ title, intro, cover, sections }: Draft) =>
  holds([title, intro.text], cover) || sections.some(isSectionWritten);

const written = (html: string | undefined): Written => ({ text: plainText(html), html });

/** Converts a saved article to a draft for editing. */
export function draftOf({ data, ...beside }: RecordDocument<Article>): Draft {
  const { title = "", intro, image_id, category_id, category_ids = [] } = data?.attributes ?? {};
  return {
    id: data?.id,
    isEdited: true,
    categoryId: category_id ? String(category_id) : undefined,
    subCategoryIds: category_ids.map(String),
    title,
    intro: written(intro),
    cover: { stored: image_id ? { image_id } : undefined },
    sections: included(beside, Endpoints.SECTION_ARTICLES).map(({ id, attributes = {} }) => {
      const { image_id, image_filename, image_content_type } = attributes;
      return {
        key: nextKey(),
        id,
        title: attributes.title ?? "",
        body: written(attributes.body),
        picture: { stored: image_id ? { image_id, image_filename, image_content_type } : undefined },
      };
    }),
  };
}

/** As the server stores texts: one paragraph per line. */
export const htmlOf = ({ text, html }: Written) =>
  html ??
  text
    .split("\n")
    .filter((line) => line.trim())
    .map((line) => `<p>${escaped(line)}</p>`)
    .join("");

/**
 * A draft whose sending was interrupted still refers to its article. With another title and another introduction it is
 * a new article, which must not replace that one.
 */
export function detachedIfRewritten(draft: Draft): Draft {
  const { tried, isEdited, title, intro, sections } = draft;
  if (!tried || isEdited) return draft;
  const [sameTitle, sameIntro] = [title === tried.title, htmlOf(intro) === tried.html];
  // A field that was left blank both times says nothing.
  if ((sameTitle && sameIntro) || (sameTitle && title) || (sameIntro && tried.html)) return draft;
  const unsent = { id: undefined, tried: undefined };
  return { ...draft, ...unsent, sections: sections.map((each) => ({ ...each, ...unsent, isSent: false })) };
}

/** Selecting another category resets the sub-categories; selecting the same one keeps them. */
export const withCategory = (draft: Draft, id: string): Draft => ({
  ...draft,
  categoryId: draft.categoryId === id ? undefined : id,
  subCategoryIds: [],
});

export const withSection = (draft: Draft, key: string, changes: Partial<DraftSection>): Draft => ({
  ...draft,
  sections: draft.sections.map((section) => (section.key === key ? { ...section, ...changes } : section)),
});
