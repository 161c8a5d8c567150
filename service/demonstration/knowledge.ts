/*
 * Fills the knowledge area with categories, subcategories and articles. Each outline becomes a
 * category first, since its subcategories and articles need the new category's id. Articles then
 * get sections: the CV article has its own, the others share two, and the news article has none.
 * Mia's own articles come last because they look up a category made earlier. Slugs built from
 * titles also name the pictures, so a new title changes the picture path too.
 */
import type { Records } from "../records.ts";
import type { Article } from "../resources/community/articles.ts";
import type { Category } from "../resources/community/categories.ts";
import { firstCv } from "./articleTexts.ts";
import { day } from "./dates.ts";
import { memberNamed } from "./people.ts";

/**
 * `below` holds the titles of subcategories, which take over the colour and the essential mark of
 * their parent. An outline without articles still gives a category, as "Coming soon" does.
 */
type Outline = { title: string; color: string; essential?: boolean; below?: string[]; articles: string[] };

const categories: Outline[] = [
  {
    title: "Finding work",
    color: "1f5fa8",
    essential: true,
    below: ["Interviews", "Applications"],
    articles: [
      ...["Writing your first CV", "What employers read first", "Questions to ask in an interview"],
      ...["Your rights at work", "The first day", "When they say no"],
    ],
  },
  {
    title: "Staying well",
    color: "2e7d4f",
    essential: true,
    articles: ["Sleep before exams", "Talking about worries", "Asking for help"],
  },
  {
    title: "Money",
    color: "b03a48",
    below: ["Saving", "Studying"],
    articles: ["A budget that works", "Student finance in five minutes"],
  },
  { title: "Moving out", color: "463e6e", articles: ["Sharing a kitchen", "Reading a contract"] },
  { title: "Coming soon", color: "777777", articles: [] },
];

export function addKnowledge(records: Records): void {
  for (const { title, color, essential = false, below = [], articles } of categories) {
    const category = addCategory(records, { title, color, essential });
    const subcategories = below.map((name) =>
      addCategory(records, { title: name, color, essential, parent_category_id: category.id }),
    );
    articles.forEach((name, index) => {
      // The remainder has one more value than there are subcategories, and that value finds
      // undefined, so some articles stay directly in the category. With two subcategories, indexes
      // 0, 1 and 2 go to the first, the second and none, then it starts again. Without
      // subcategories it is always 0 and finds nothing.
      const sub = subcategories[index % (subcategories.length + 1)];
      const category_ids = sub ? [sub.id] : [];
      addArticle(records, { title: name, category_id: category.id, category_ids, featured: true });
    });
    // Among the outlines above only "Finding work" is essential and has subcategories, so there is
    // a single news article.
    if (essential && below.length) {
      addArticle(records, { kind: "news_articles", title: "Job fair in Cardiff", category_id: category.id });
    }
  }
  // Passes no category_id, so the default null stays.
  addArticle(records, { title: "Not sorted yet", featured: true });
  addOwnArticles(records);
}

function addCategory(records: Records, details: Partial<Category> & { title: string }): Category {
  return records.categories.add({
    slug: slugOf(details.title),
    color: "1f5fa8",
    icon_id: `tavora-assets/upload/picture-${slugOf(details.title)}.png`,
    description: `<p>Good to know about ${details.title.toLowerCase()}.</p>`,
    parent_category_id: null,
    essential: false,
    ...details,
  });
}

const steps = [
  { title: "Before you begin", body: "<p>One thing at a time.</p>" },
  { title: "Step by step", body: "<p>One thing at a time.</p>", picture: "steps" },
];

/**
 * Later spreads win: details replace the defaults, and the CV text replaces both. The like count
 * comes from the length of the title, so "Job fair in Cardiff" with 19 characters gets 4.
 */
function addArticle(records: Records, details: Partial<Article> & { title: string }): Article {
  const slug = slugOf(details.title);
  const isLong = details.title === "Writing your first CV";
  const article = records.articles.add({
    kind: "articles",
    slug,
    intro: `<p>${details.title}: what others wish they had known.</p>`,
    body: "<p>Take a pen and <b>start small</b>. The rest follows.</p><ul><li>First</li><li>Second</li></ul>",
    // One article without a picture.
    image_id: slug === "the-first-day" ? null : `tavora-assets/upload/picture-${slug}.png`,
    category_id: null,
    category_ids: [],
    state: "published",
    featured: false,
    publication_date: day(-3),
    liked_by: [],
    like_count: details.title.length % 5,
    user_id: null,
    project_id: null,
    ...details,
    ...(isLong && { intro: firstCv.intro, body: firstCv.body }),
  });
  if (article.kind === "news_articles") return article;
  // A section without a picture gets null in all three image fields.
  for (const { title, body, picture } of isLong ? firstCv.sections : steps) {
    records.articleSections.add({
      article_id: article.id,
      title,
      body,
      image_id: picture ? `tavora-assets/upload/picture-${picture}.png` : null,
      image_content_type: picture ? "image/png" : null,
      image_filename: picture ? `${picture}.png` : null,
    });
  }
  return article;
}

const ownTitles = [
  ...["My week at the vet's", "How I learned to say no", "A day as a baker", "My first pay slip"],
  ...["Talking to strangers", "What I asked my mentor", "Two jobs and school", "Learning to drive"],
  ...["The interview I failed", "Volunteering by the sea", "Why I changed my course", "My summer on a farm"],
];

/**
 * Mia's articles, in the project where users can write them. The last one waits for its review and has all categories.
 */
function addOwnArticles(records: Records): void {
  const { user_id, project_id } = memberNamed(records, "Mia", "Crossroads");
  const states = ["rejected", "published", "flagged"] as const;
  // Found by title: if the outline is renamed and this line isn't, the articles below get null as
  // their category_id.
  const category = records.categories.first({ title: "Finding work" });
  const subcategories = records.categories.where({ parent_category_id: category?.id });
  // Twelve titles over three states make four of each. Place 11 gives 11 % 3 = 2, so the last one
  // is "flagged".
  ownTitles.forEach((title, place) => {
    const isLast = place === ownTitles.length - 1;
    addArticle(records, {
      title,
      state: states[place % states.length],
      category_id: category?.id ?? null,
      category_ids: isLast ? subcategories.map(({ id }) => id) : [],
      user_id,
      project_id,
    });
  });
}

/**
 * A run of characters other than ASCII letters, digits and underscores becomes one hyphen: "My
 * week at the vet's" turns into "my-week-at-the-vet-s".
 */
const slugOf = (title: string) => title.toLowerCase().replace(/\W+/g, "-");
