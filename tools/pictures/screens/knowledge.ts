import {
  answered,
  as,
  fill,
  nobody,
  openList,
  press,
  refused,
  type Screen,
  type Step,
  scrollDown,
} from "./steps.ts";

/**
 * Starts in this project, as if it had been used last. Choosing it from the list would need scrolling: Mia has more
 * projects than fit on a small phone.
 */
const inProject =
  (name: string): Step =>
  async (app) => {
    const { records } = app.service;
    app.service.as("mia").user.last_accessed_project_id = records.projects.first({ name })?.id ?? null;
    await app.signIn("mia");
  };

const submitArticle = press("Submit my article");

/** The name of this button on home is the same in both languages. */
const openKnowledge = press(/^Orvell Knowledge$/);

const attachFirst: Step = ({ page }) =>
  page
    .getByRole("button", { name: /^(Attach|Atodi)/ })
    .first()
    .click();

const inKnowledge = press("menu", "Max Moor", "Orvell Knowledge");

const chooseCategories = press("Featured Articles", "Categories");

export const knowledge: Record<string, Screen> = {
  knowledge: as("mia", openKnowledge),
  "knowledge-picking": as("mia", inKnowledge),
  "knowledge-picked": as("mia", inKnowledge, attachFirst, press("Go Back")),
  "knowledge-categories": as("mia", openKnowledge, chooseCategories),
  "knowledge-search": as("mia", openKnowledge, fill("in")),
  "knowledge-search-none": as("mia", openKnowledge, fill("xyz")),
  "knowledge-search-failed": as(
    "mia",
    ({ page }) => page.route(/\/indexes\//, (route) => route.abort()),
    openKnowledge,
    fill("in"),
  ),
  "knowledge-failed": as("mia", refused(/\/articles/), openKnowledge),
  article: as("mia", inKnowledge, press("Writing your first CV")),
  "article-table": as("mia", openKnowledge, press("Writing your first CV"), scrollDown(900)),
  "article-end": as("mia", openKnowledge, press("Writing your first CV"), scrollDown(5_000)),
  "article-failed": as("mia", refused(/\/articles\/\w/), openKnowledge, press("Writing your first CV")),
  category: as("mia", openKnowledge, chooseCategories, press("Finding work")),
  "category-unfinished": as(
    "mia",
    refused(/news_articles/),
    openKnowledge,
    chooseCategories,
    press("Finding work"),
  ),
  "ask-expert": as("mia", press("menu", "Ask The")),
  "ask-expert-form": as(
    "mia",
    press("menu", "Ask The"),
    fill("What is it like? ".repeat(60)),
    scrollDown(5_000),
  ),
  "ask-expert-list": as("mia", press("menu", "Ask The", "Featured")),
  "ask-expert-other": as("mia", press("menu", "Ask The", "Featured", "Alun Bevan")),
  "ask-expert-holding": nobody(inProject("Museum"), press("menu", "Ask The")),
  "ask-expert-answer": nobody(inProject("Crossroads"), press("menu", "Ask The")),
  materials: as("mia", press("menu", "Project materials")),
  "materials-none": as(
    "mia",
    answered(/attached_external_materials/, { data: [], meta: { record_count: 0 } }),
    press("menu", "Project materials"),
  ),
  "article-new": nobody(inProject("Crossroads"), submitArticle),
  "article-new-end": nobody(inProject("Crossroads"), submitArticle, scrollDown(5_000)),
  "article-empty": nobody(inProject("Crossroads"), submitArticle, press("Submit", "Dismiss")),
  "article-leaving": nobody(inProject("Crossroads"), submitArticle, fill("My first job"), press("Cancel")),
  "article-categories": nobody(inProject("Crossroads"), submitArticle, openList(0)),
  "articles-own": nobody(inProject("Crossroads"), submitArticle, press("My Articles")),
  "article-edit": nobody(
    inProject("Crossroads"),
    submitArticle,
    press("My Articles"),
    scrollDown(5_000),
    press(/My summer on a farm/),
  ),
};
