import { afterEach, expect, test } from "vitest";
import { Config } from "../../core/Config";
import type { Resource } from "../../core/http";
import { recordOf } from "../../core/lists";
import { Strings } from "../../core/texts";
import { changeOpenText, openText } from "../../messaging/data";
import { startApp } from "../../testing";
import type { Article } from "../records";
import { getArticles, openArticle } from "./articles";
import { isAttached, onAttachmentPress, withOrWithoutArticle } from "./attaching";
import { addressOf, toggleLike } from "./likes";
import { excerpt } from "./related";

afterEach(() => Strings.setLanguage("en"));

test("an article is in the message as long as its line is, whoever puts it there or takes it out", async () => {
  const { dispatch, store } = await startApp();
  const open = (channelId: number) =>
    dispatch({ type: "OPEN_CHANNEL", channel: { channelId, channelName: "", userRole: "" } });
  const [cv, work] = ["https://a.test/cv", "https://a.test/cv/work"];
  const attached = () => [cv, work].map((address) => isAttached(address)(store.getState()));
  const text = () => openText(store.getState());

  dispatch(onAttachmentPress(cv));
  expect([text(), attached()]).toEqual([undefined, [false, false]]);
  open(1);
  dispatch(changeOpenText(() => "Hi"));
  dispatch(onAttachmentPress(cv));
  dispatch(onAttachmentPress(work));
  expect(text()).toBe(`Hi\nRead this article: ${cv}\nRead this article: ${work}`);
  expect(attached()).toEqual([true, true]);

  open(2);
  expect(attached()).toEqual([false, false]);
  open(1);
  dispatch(changeOpenText((held) => held.replace(`\nRead this article: ${work}`, "")));
  expect(attached()).toEqual([true, false]);
  Strings.setLanguage("cy");
  dispatch(onAttachmentPress(cv));
  expect(text()).toBe("Hi");
});

test.each([
  ["", "Read this article: A"],
  ["Hi\n", "Hi\nRead this article: A"],
  ["I like A", "I like A\nRead this article: A"],
  ["Hi\nDarllen yr erthygl hon: A \nbye\nRead this article: A", "Hi\nbye"],
])("%j with the article put in or taken out is %j", (text, expected) => {
  expect(withOrWithoutArticle(text, "A")).toBe(expected);
});

test("a like counts on the article wherever it shows, and only our server hears of it", async () => {
  const { service, dispatch, store } = await startApp({ signedInAs: "mia" });
  const { data } = await dispatch(getArticles());
  const article = data?.[0] as Resource<Article>;
  const held = () => recordOf(store.getState(), "articles", article.id)?.attributes;
  const before = held()?.like_count ?? 0;
  await Promise.all([dispatch(toggleLike(article)), dispatch(toggleLike(article))]);
  expect(held()).toMatchObject({ like_count: before + 1, like_status: true });
  const type = "articles";
  const slug = article.attributes?.slug ?? "";
  const [again] = (await dispatch(openArticle({ type, slug }))).data ?? [];
  expect(again?.attributes?.like_count).toBe(before + 1);
  expect(service.records.articles.get(article.id).liked_by).toHaveLength(1);

  const root = Config.BASE_URL;
  for (const self of ["https://elsewhere.test/api/articles/7", `${root}../../files`, "", undefined]) {
    expect(addressOf({ type, id: "7", links: { self } })).toBe("articles/7");
  }
  expect(addressOf({ type, id: "7", links: { self: `${root}news/7` } })).toBe(`${root}news/7`);
});

test.each([
  ["It costs 2.50 a day. Or less.", "It costs 2.50 a day."],
  ["Why not?", "Why not?"],
  ["No end", "No end."],
  ["", ""],
])("%j begins with %j", (text, beginning) => {
  expect(excerpt(text)).toBe(beginning);
});
