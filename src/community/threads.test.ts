import { expect, test } from "vitest";
import { recordOf } from "../core/lists";
import { getSelectedProject } from "../core/project";
import { startApp } from "../testing";
import { allActive, searchFor, type ThreadChoice, withText, withTopics } from "./entrance/threadChoice";
import { likeThreads } from "./likes";
import { getSearchedThreadsData, getThreads } from "./threads";

test("a like is counted on the thread wherever it shows, once for the state that was sent", async () => {
  const { service, dispatch, store } = await startApp({ signedInAs: "mia" });
  const project = service.records.projects.first({ name: "Lighthouse" });
  await dispatch(getSelectedProject(project?.id));
  const [thread] = (await dispatch(getThreads())).data ?? [];
  const id = thread?.id ?? "";
  const shown = () => recordOf(store.getState(), "threads", id)?.attributes;
  const before = shown();
  const like = !before?.current_user_like_status;
  for (const state of [like, like, !like]) await dispatch(likeThreads({ id, on: state }));
  expect(shown()).toEqual(before);
  await dispatch(likeThreads({ id, on: like }));
  expect(shown()?.like_count).toBe(service.records.threads.get(id).liked_by.length);
});

test("whatever is typed is looked for, in the chosen topics only", async () => {
  const { service, dispatch } = await startApp({ signedInAs: "mia" });
  const text = "a&b=c #1";
  await dispatch(getSearchedThreadsData({ text, topicIds: ["3", "5"] }));
  await dispatch(getSearchedThreadsData({ text, topicIds: [] }));
  const asked = service.requests.slice(-2).map(({ query }) => query);
  expect(asked).toEqual([
    { "filter[search]": text, "filter[for_topics]": "3,5", "page[number]": "1", "page[size]": "25" },
    { "filter[search]": text, "page[number]": "1", "page[size]": "25" },
  ]);
});

test("a search is put together from words and topics, and ends without them", () => {
  const found = { text: "old", topicIds: ["1"] };
  const searching: ThreadChoice = { shown: found, text: "old", topicIds: ["1", "2"] };
  expect(searchFor({ ...allActive, text: " two \n  words " })).toEqual({ text: "two words", topicIds: [] });
  expect(searchFor({ ...allActive, text: "  ", topicIds: ["1"] })).toEqual({ text: "", topicIds: ["1"] });
  expect(searchFor({ ...allActive, text: "  " })).toBeUndefined();
  expect(withText(searching, "older")).toEqual({ ...searching, text: "older" });
  expect(withText(searching, "")).toEqual({ shown: "active", text: "", topicIds: ["1", "2"] });
  expect(withTopics(searching, ["2"])).toEqual({ ...searching, topicIds: ["2"] });
  expect(withTopics(searching, [])).toEqual(allActive);
});
