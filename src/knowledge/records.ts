import { flag, list, number, type Of, orNull, record, text } from "../core/incoming";

/** An article or a news article. The user's own articles include the state of their review. */
const article = {
  title: text,
  /** HTML, as `body` is. */
  intro: text,
  body: text,
  image_id: orNull(text),
  slug: text,
  category_id: orNull(number),
  category_ids: list(number),
  state: text,
  like_count: number,
  like_status: flag,
  /** The public URL, which is attached to messages. */
  knowledge_url: text,
  /** News only. */
  publication_date: text,
};
const articles = record("articles", article);
const news_articles = record("news_articles", article);
export interface Article extends Of<typeof articles> {}

const article_sections = record("article_sections", {
  title: text,
  body: text,
  image_id: orNull(text),
  image_filename: orNull(text),
  image_content_type: orNull(text),
});
export interface Section extends Of<typeof article_sections> {}

const categories = record("categories", {
  title: text,
  slug: text,
  /** Six hexadecimal digits without "#". */
  color: text,
  icon_id: orNull(text),
  description: text,
});
export interface Category extends Of<typeof categories> {}

/** The project's word for its experts and the page shown while none can be asked. */
const ask_graduates = record("ask_graduates", {
  replacement_text_enabled: flag,
  replacement_text: text,
  /** The address that questions are sent to. Without it none can be sent. */
  responsible_mail: orNull(text),
  holding_text_enabled: flag,
  holding_title: text,
  holding_text: text,
  holding_image_id: orNull(text),
  holding_question_text: orNull(text),
  next_featured_text: orNull(text),
});
export interface ExpertSettings extends Of<typeof ask_graduates> {}

const graduates = record("graduates", {
  name: text,
  /** A line under the name. */
  title: text,
  description: text,
  image_id: orNull(text),
  /** Only "active" experts can be asked. */
  state: text,
  video_url: orNull(text),
  /** "youtube"; anything else is Vimeo. */
  video_type: orNull(text),
});
export interface Expert extends Of<typeof graduates> {}

const graduate_answers = record("graduate_answers", {
  graduate_id: number,
  title: text,
  /** HTML or plain text. */
  body: text,
  image_id: orNull(text),
});
export interface ExpertAnswer extends Of<typeof graduate_answers> {}

/** Documents and pages that the project's staff recommend; each refers to its "external_materials" record. */
const attached_external_materials = record("attached_external_materials", { external_material_id: number });
export interface AttachedMaterial extends Of<typeof attached_external_materials> {}
const external_materials = record("external_materials", { title: text, intro: text, url: text });
export interface Material extends Of<typeof external_materials> {}

export const knowledgeRecords = {
  article_sections,
  articles,
  ask_graduates,
  attached_external_materials,
  categories,
  external_materials,
  graduate_answers,
  graduates,
  news_articles,
};
