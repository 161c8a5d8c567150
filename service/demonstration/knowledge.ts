import type { Records } from "../records.ts";
import type { Article } from "../resources/articles.ts";
import type { Category } from "../resources/categories.ts";
import { day } from "./dates.ts";
import { memberNamed } from "./people.ts";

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
  { title: "Money", color: "b03a48", articles: ["A budget that works", "Student finance in five minutes"] },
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
      const sub = subcategories[index % (subcategories.length + 1)];
      const category_ids = sub ? [category.id, sub.id] : [category.id];
      addArticle(records, { title: name, category_id: category.id, category_ids, featured: true });
    });
    if (below.length) {
      const news = { category_id: category.id, category_ids: [category.id] };
      addArticle(records, { kind: "news_articles", title: "Job fair in Cardiff", ...news });
    }
  }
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

function addArticle(records: Records, details: Partial<Article> & { title: string }): Article {
  const slug = slugOf(details.title);
  const article = records.articles.add({
    kind: "articles",
    slug,
    intro: `<p>${details.title}: what others wish they had known.</p>`,
    body: "<p>Take a pen and <b>start small</b>. The rest follows.</p><ul><li>First</li><li>Second</li></ul>",
    image_id: `tavora-assets/upload/picture-${slug}.png`,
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
  });
  if (article.kind === "articles") {
    for (const title of ["Before you begin", "Step by step"]) {
      records.articleSections.add({
        article_id: article.id,
        title,
        body: "<p>One thing at a time.</p>",
        image_id: title === "Step by step" ? "tavora-assets/upload/picture-steps.png" : null,
        image_content_type: "image/png",
        image_filename: "steps.png",
      });
    }
  }
  return article;
}

function addOwnArticles(records: Records): void {
  const { user_id, project_id } = memberNamed(records, "Mia", "Lighthouse");
  const states = ["flagged", "rejected", "published"] as const;
  const category_id = records.categories.all[0]?.id ?? null;
  for (let number = 1; number <= 12; number++) {
    addArticle(records, {
      title: `My article ${number}`,
      state: states[number % states.length],
      category_id,
      category_ids: category_id ? [category_id] : [],
      user_id,
      project_id,
    });
  }
}

const slugOf = (title: string) => title.toLowerCase().replace(/\W+/g, "-");
