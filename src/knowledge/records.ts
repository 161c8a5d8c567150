/** An article or a news article. */
export interface Article {
  title: string;
  /** HTML, as `body` is. */
  intro: string;
  body: string;
  image_id: string | null;
  slug: string;
  category_id: number | null;
  like_count: number;
  like_status: boolean;
  /** The public address, which goes into the chat. */
  knowledge_url: string;
  /** News only. */
  publication_date: string;
}

export interface Section {
  title: string;
  body: string;
  image_id: string | null;
  image_filename: string | null;
  image_content_type: string | null;
}

export interface Category {
  title: string;
  slug: string;
  /** Six hexadecimal digits without "#". */
  color: string;
  icon_id: string | null;
  description: string;
}

/** What the user has submitted, with how its review went. */
export type SubmittedArticle = Pick<Article, "title" | "intro" | "image_id" | "category_id"> & {
  category_ids: number[];
  state: string;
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

export interface Expert {
  name: string;
  /** A line under the name. */
  title: string;
  description: string;
  image_id: string | null;
  /** "active" experts can be asked. */
  state: string;
  video_url: string | null;
  /** "youtube"; anything else is Vimeo. */
  video_type: string | null;
}

export interface ExpertAnswer {
  graduate_id: string | number;
  title: string;
  /** HTML or plain text. */
  body: string;
  image_id: string | null;
}
