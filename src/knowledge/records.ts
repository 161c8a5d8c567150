import type { Document, ListDocument, Resource } from "../core/http";

/** An article or a news article. */
export interface Article {
  title: string;
  intro: string;
  body: string;
  image_id: string | null;
  slug: string;
  category_id: number;
  like_count: number;
  like_status: boolean;
  /** The public address, which goes into the chat. */
  knowledge_url: string;
  /** News only. */
  publication_date: string;
}
/** An article that the user can pick for the chat. */
export type PickableArticle = Resource<Article> & { isAttachmentPressed?: boolean };

export interface Category {
  title: string;
  slug: string;
  /** Six hexadecimal digits without "#". */
  color: string;
  icon_id: string;
  description: string;
}

/** What the user has submitted, with how its review went. */
export type SubmittedArticle = Pick<Article, "title" | "intro" | "image_id" | "category_id"> & {
  category_ids: number[];
  state: string;
};

/** A category or sub-category in the list where an article is filed, with its tick. */
export type CategoryToFile = Resource<Pick<Category, "title"> & { parent_category_id: number }> & {
  isChecked?: boolean;
};
/** The sub-categories are the side records; `selectAll` is one tick for all of them. */
export type CategoryTree = Omit<Document<CategoryToFile[]>, "included"> & {
  included?: CategoryToFile[];
  selectAll?: CategoryToFile;
};

/** The project's word for its experts and the page shown while none can be asked. */
export interface ExpertSettings {
  replacement_text_enabled: boolean;
  replacement_text: string;
  /** Where questions go; none can be sent without it. */
  responsible_mail: string | null;
  holding_text_enabled: boolean;
  holding_title: string;
  holding_text: string;
  holding_image_id: string | null;
  holding_question_text: string | null;
  next_featured_text: string | null;
}
export type ExpertAnswers = ListDocument<{
  graduate_id: string | number;
  title: string;
  body: string;
  image_id: string | null;
}>;
