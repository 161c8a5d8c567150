import { expect, test, vi } from "vitest";
import { getSelectedProject } from "../../core/project";
import { startApp } from "../../testing";
import { type Draft, draftOf, emptyDraft, emptySection, htmlOf, withCategory, withSection } from "./draft";
import { getMyArticle, getMyPostedArticle } from "./ownArticles";
import { sendArticle } from "./sendArticle";

async function inCrossroads() {
  const app = await startApp({ signedInAs: "mia" });
  const project = app.service.records.projects.first({ name: "Crossroads" });
  await app.dispatch(getSelectedProject(project?.id));
  /** Stands in for the screen's state. */
  const form = { draft: emptyDraft() };
  const send = () =>
    app.dispatch(
      sendArticle(form.draft, (change) => {
        form.draft = change(form.draft);
      }),
    );
  const article = (title: string) => app.service.records.articles.where({ title });
  const sectionsOf = (id: unknown) => app.service.records.articleSections.where({ article_id: id });
  return { ...app, form, send, article, sectionsOf };
}

test("what failed on its way is sent on with the next press, and nothing twice", async () => {
  const { service, form, send, article, sectionsOf } = await inCrossroads();
  const sections = ["One", "Two", "", "Three"].map((title) => ({ ...emptySection(), title }));
  form.draft = { ...form.draft, title: "Boats", intro: { text: "I <3 boats\n\nTwo lines" }, sections };
  service.next("POST", "articles", { status: 503, body: {} });
  await expect(send()).rejects.toBeTruthy();
  expect(article("Boats")).toEqual([]);

  service.next("POST", "article_sections", {});
  service.next("POST", "article_sections", { status: 503, body: {} });
  await expect(send()).rejects.toBeTruthy();
  form.draft = { ...form.draft, title: "Old boats" };
  await send();
  const [stored, ...others] = article("Old boats");
  expect([others, article("Boats")]).toEqual([[], []]);
  expect(stored).toMatchObject({ intro: "<p>I &lt;3 boats</p><p>Two lines</p>", state: "flagged" });
  expect(sectionsOf(stored?.id).map(({ title }) => title)).toEqual(["One", "Two", "Three"]);
});

test("what has arrived although its answer was lost isn't made a second time", async () => {
  const { service, form, send, article, sectionsOf } = await inCrossroads();
  const sections = ["One", "Two"].map((title) => ({ ...emptySection(), title }));
  form.draft = { ...form.draft, title: "Boats", intro: { text: "I <3 boats" }, sections };
  await send();
  form.draft = { ...form.draft, id: undefined, sections: sections.map((section) => ({ ...section })) };
  service.next("POST", "articles", { cut: true, takesEffect: true });
  await expect(send()).rejects.toBeTruthy();
  form.draft = { ...form.draft, title: "New boats" };
  for (const answer of [{ cut: true }, { status: 502, malformed: true }]) {
    service.next("POST", "article_sections", { ...answer, takesEffect: true });
    await expect(send()).rejects.toBeTruthy();
  }
  await send();

  const [stored, ...others] = [...article("Boats"), ...article("New boats")];
  expect(others.map(({ title }) => title)).toEqual(["New boats"]);
  for (const { id } of [stored, ...others].filter((each) => !!each)) {
    expect(sectionsOf(id).map(({ title }) => title)).toEqual(["One", "Two"]);
  }
});

test("an app that ends while an article is on its way finds it again", async () => {
  const { service, form, send, article, sectionsOf } = await inCrossroads();
  form.draft = { ...form.draft, title: "Boats", sections: [{ ...emptySection(), title: "One" }] };
  for (const [path, rows] of [
    ["articles", () => article("Boats")],
    ["article_sections", () => sectionsOf(article("Boats")[0]?.id)],
  ] as const) {
    service.next("POST", path, { noReply: true, takesEffect: true });
    send().catch(() => undefined);
    await vi.waitFor(() => expect(rows()).toHaveLength(1));
  }
  await send();
  const [stored, ...others] = article("Boats");
  expect(others).toEqual([]);
  expect(sectionsOf(stored?.id)).toHaveLength(1);
});

test.each(["articles", "article_sections"])(
  "another article written into the form doesn't replace one whose answer was lost (%s)",
  async (path) => {
    const { service, form, send, article, sectionsOf } = await inCrossroads();
    const write = (title: string) => {
      const sections = form.draft.sections.map((section) => ({ ...section, title, isSent: false }));
      form.draft = { ...form.draft, title, intro: { text: `About ${title}` }, sections };
    };
    write("Boats");
    service.next("POST", path, { cut: true, takesEffect: true });
    await expect(send()).rejects.toBeTruthy();
    write("Trains");
    await send();
    expect(article("Boats")).toMatchObject([{ intro: "<p>About Boats</p>" }]);
    expect(sectionsOf(article("Trains")[0]?.id)).toMatchObject([{ title: "Trains" }]);
  },
);

test("a pending article is reworked: what nobody touched stays as it was", async () => {
  const { service, dispatch, form, send, sectionsOf } = await inCrossroads();
  const { data = [] } = await dispatch(getMyArticle());
  const id = data?.find(({ attributes }) => attributes?.state === "flagged")?.id ?? "";
  const stored = () => ({ ...service.records.articles.get(id) });
  const before = { article: stored(), sections: sectionsOf(id).map((section) => ({ ...section })) };
  form.draft = draftOf(await dispatch(getMyPostedArticle(id)));
  await send();
  expect({ article: stored(), sections: sectionsOf(id) }).toEqual(before);

  const [first] = form.draft.sections;
  const changed = withSection(form.draft, first?.key ?? "", { body: { text: "Anew" }, isSent: false });
  form.draft = { ...changed, title: "Anew" };
  await send();
  expect(stored()).toMatchObject({ ...before.article, title: "Anew" });
  expect(sectionsOf(id).map(({ body }) => body)).toEqual(["<p>Anew</p>", "<p>One thing at a time.</p>"]);
});

test("another category has other sub-categories, and the same one again is none", () => {
  const draft: Draft = { ...emptyDraft(), categoryId: "1", subCategoryIds: ["4", "9"] };
  expect(withCategory(draft, "2")).toMatchObject({ categoryId: "2", subCategoryIds: [] });
  expect(withCategory(draft, "1")).toMatchObject({ categoryId: undefined, subCategoryIds: [] });
  expect(htmlOf({ text: "Typed", html: "<p><b>Stored</b></p>" })).toBe("<p><b>Stored</b></p>");
});
