import { beforeEach, expect, onTestFinished, test } from "vitest";
import { joinProject, match } from "../../../service/membership.ts";
import { requestBody } from "../../core/http";
import { onToast } from "../../core/messages";
import { getProjects, getUserDetails, membership, switchProject } from "../../core/project";
import { currentChannel, getChannels } from "../../messaging/data";
import { startApp } from "../../testing";
import { postMatch, projectMatch } from "./match";
import { postMentorFile, postMentorunaviable, proposals, requestFor } from "./proposals";

const toasts: string[] = [];
beforeEach(() => {
  toasts.length = 0;
  onTestFinished(onToast(({ text }) => toasts.push(text)));
});

async function asLeo() {
  const app = await startApp({ signedInAs: "leo" });
  await app.dispatch(getProjects());
  await app.dispatch(getUserDetails());
  const idOf = (display_name: string) => app.service.records.mentorOffers.first({ display_name })?.id ?? 0;
  const choose = (name: string) => app.dispatch(projectMatch({ mentor_id: idOf(name), display_name: name }));
  return { ...app, idOf, choose, state: () => membership(app.store.getState())?.attributes?.state };
}

test("a match stands although nothing can be loaded after it, or its answer was lost", async () => {
  for (const lose of [true, false]) {
    const { service, choose, state } = await asLeo();
    if (lose) service.next("POST", "project_matches", { cut: true, takesEffect: true });
    else service.next("GET", "v2/project_users", { status: 500 });
    for (const path of ["channels", "v3/channel_users"]) service.next("GET", path, { status: 500 });
    await choose("Ada Byrne");
    // After a lost answer it may be another mentor.
    expect([state(), toasts.at(-1)]).toEqual(["matched", lose ? undefined : "Mentee matched successfully"]);
    toasts.length = 0;
  }
});

test.each([
  [{}, { error: "You already have a mentor", toast: undefined }],
  [{ cut: true }, { error: null, toast: "The mentor is currently unavailable" }],
])("who has been matched with another mentor meanwhile is told of no success: %j", async (answer, told) => {
  const { service, dispatch, store, choose, idOf, state } = await asLeo();
  const { id: mentee_id, attributes } = membership(store.getState()) ?? {};
  const byStaff = { mentor_id: idOf("Ada Byrne"), mentee_id, project_id: attributes?.project_id };
  await dispatch(postMatch(requestBody("project_matches", byStaff)));
  if ("cut" in answer) service.next("POST", "project_matches", answer);
  await choose("Noor Aziz");
  expect([state(), toasts.at(-1)]).toEqual(["matched", told.toast]);
  expect(store.getState().errorHandler.error).toBe(told.error);
});

test.each([
  [{}, "Mentee matched successfully"],
  [{ cut: true, takesEffect: true }, undefined],
])("who opens another project meanwhile isn't led to its mentor: %j", async (answer, toast) => {
  const { service, dispatch, store, choose } = await asLeo();
  const { projects, projectUsers } = service.records;
  const other = projects.first({ name: "Lighthouse" });
  const mentor = projectUsers.first({ user_id: service.as("Max").user.id, project_id: other?.id });
  if (!other || !mentor) throw new Error("There is no mentor");
  match(service.records, joinProject(service.records, service.as("Leo").user, other, "mentee"), mentor);

  service.next("POST", "project_matches", answer);
  service.requests.length = 0;
  service.next("GET", "v2/project_users", { delay: 1_000 });
  const chosen = choose("Ada Byrne");
  await expect.poll(() => service.requests.some(({ path }) => path === "v2/project_users")).toBe(true);
  await dispatch(switchProject({ id: String(other.id) }));
  await dispatch(getUserDetails());
  await dispatch(getChannels());
  await chosen;
  expect(membership(store.getState())?.attributes?.project_id).toBe(other.id);
  expect([currentChannel(store.getState()), toasts.at(-1)]).toEqual([null, toast]);
});

test("a refused match leaves everything as it was, and says why", async () => {
  const { service, store, choose, state } = await asLeo();
  service.next("POST", "project_matches", { status: 422, body: { errors: [{ title: "Not today" }] } });
  await choose("Ada Byrne");
  expect([state(), store.getState().errorHandler.error]).toEqual(["unmatched", "Not today"]);
});

test("a look at one mentor leaves the list whole; one who has gone is looked for no longer", async () => {
  const { service, store, dispatch, idOf } = await asLeo();
  await dispatch(postMentorunaviable(requestFor("leo=", 1)));
  const names = () => proposals(store.getState())?.map(({ display_name }) => display_name);
  const all = names();
  const ada = `${idOf("Ada Byrne")}`;
  expect(await dispatch(postMentorFile(ada))).toMatchObject({ display_name: "Ada Byrne" });
  expect(names()).toEqual(all);

  service.records.mentorOffers.remove(ada);
  expect(await dispatch(postMentorFile(ada))).toBeUndefined();
  expect(names()).toEqual(all?.filter((name) => name !== "Ada Byrne"));
  expect(toasts).toEqual(["The mentor is currently unavailable"]);
});
