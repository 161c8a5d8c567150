import { plainText } from "../../components/html/plainText";
import type { FileData } from "../../core/device";
import { Endpoints } from "../../core/Endpoints";
import { escaped } from "../../core/formatting";
import { included, type RecordDocument } from "../../core/http";
import type { Article, Section } from "../records";

/** A text of the form. What the service has of it goes back unchanged as long as nobody types. */
export interface Written {
  text: string;
  html?: string;
}

/** A picture of the form. The service can replace the one it has, but not remove it. */
export interface Illustration {
  picked?: FileData;
  stored?: Partial<Pick<Section, "image_id" | "image_filename" | "image_content_type">>;
}

/** What went out without an answer: the service may have it all the same. */
export interface Tried {
  title: string;
  html: string;
}

export interface DraftSection {
  /** Its name in the form. */
  key: string;
  /** Once the service has it. */
  id?: string;
  tried?: Tried;
  title: string;
  body: Written;
  picture: Illustration;
  /** The service has it as it stands here. */
  isSent?: boolean;
}

export interface Draft {
  /** Once the service has it. */
  id?: string;
  tried?: Tried;
  /** It was submitted earlier, and is reworked. */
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
  // A draft outlasts the app, which begins to count anew.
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
/** There is something to send, and to lose. */
export const isWritten = ({ title, intro, cover, sections }: Draft) =>
  holds([title, intro.text], cover) || sections.some(isSectionWritten);

const written = (html: string | undefined): Written => ({ text: plainText(html), html });

/** An article as the service has it, to be reworked. */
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

/** As the service keeps texts: each line a paragraph. */
export const htmlOf = ({ text, html }: Written) =>
  html ??
  text
    .split("\n")
    .filter((line) => line.trim())
    .map((line) => `<p>${escaped(line)}</p>`)
    .join("");

/** Another category has other sub-categories; the same one again is none. */
export const withCategory = (draft: Draft, id: string): Draft => ({
  ...draft,
  categoryId: draft.categoryId === id ? undefined : id,
  subCategoryIds: [],
});

export const withSection = (draft: Draft, key: string, changes: Partial<DraftSection>): Draft => ({
  ...draft,
  sections: draft.sections.map((section) => (section.key === key ? { ...section, ...changes } : section)),
});
