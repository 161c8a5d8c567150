/*
 * Puts membership actions through three situations: something is archived, the server refuses a
 * change, or a reply comes late. The first test calls the thunk on a prepared state without a
 * store. The other two start an app and load the project before the membership, because
 * getUserDetails filters by project id.
 */
import { expect, test } from "vitest";
import { startApp, stateWith } from "../../testing";
import { onToast } from "../messages";
import type { RootState, Thunk } from "../state";
import { clearFlag, getProjects, getUserDetails, guarded, membership, updateState } from ".";

/**
 * Catches only toasts sent while `run` is executing; one sent after an await would come after
 * `stop`.
 */
const heard = (run: () => void) => {
  const texts: string[] = [];
  const stop = onToast(({ text }) => texts.push(text));
  run();
  stop();
  return texts;
};

test.each([
  ["an active member", {}, ["did it"]],
  ["an archived member", { membership: { is_archived: true } }, ["You have been archived"]],
  ["an archived project", { project: { is_archived: true } }, ["Your project has been archived."]],
  [
    "both archived",
    { project: { is_archived: true }, membership: { is_archived: true } },
    ["Your project has been archived."],
  ],
])("%s does what only active members may, or is told why not", (_, situation, expected) => {
  const state: RootState = stateWith(situation);
  const run = (action: Thunk) =>
    action(
      () => undefined as never,
      () => state,
    );
  const done: string[] = [];
  const said = heard(() => run(guarded(() => done.push("did it"))));
  // Joining both lists proves that exactly one thing happened: a member who is turned away gets
  // one message and no "did it".
  expect([...done, ...said]).toEqual(expected);
});

test("a flag is cleared here and on the server, and no other with it", async () => {
  const { service, store, dispatch } = await startApp({ signedInAs: "mia" });
  await dispatch(getProjects());
  await dispatch(getUserDetails());
  const before = membership(store.getState());
  // With this refusal, the checks below show that the flag stays cleared in the store and that the
  // error handler holds no error.
  service.next("PATCH", "project_users", { status: 500, body: { errors: [{ title: "No", detail: "No" }] } });
  await dispatch(clearFlag("automation_dashboard_slides"));
  expect(membership(store.getState())).toEqual({
    ...before,
    attributes: { ...before?.attributes, automation_dashboard_slides: false },
  });
  expect(store.getState().errorHandler.error).toBeNull();
  expect(service.requests.at(-1)).toMatchObject({
    method: "PATCH",
    body: {
      data: {
        id: before?.id,
        type: "project_users",
        attributes: { automation_dashboard_slides: false },
      },
    },
  });
});

test("a late answer doesn't undo what has been done since it was asked for; the next one counts", async () => {
  const { service, store, dispatch } = await startApp({ signedInAs: "leo" });
  await dispatch(getProjects());
  await dispatch(getUserDetails());
  const state = () => membership(store.getState())?.attributes?.survey_state;
  for (const member of service.records.projectUsers.where({ user_id: service.as("leo").user.id }))
    member.survey_state = "unstarted";
  service.next("GET", "v2/project_users", { delay: 50 });
  // Not awaited, so that updateState adds to `learnt` while this request is running; "completed"
  // is then laid over the late "unstarted".
  const late = dispatch(getUserDetails());
  await dispatch(updateState({ survey_state: "completed" }));
  await late;
  expect(state()).toBe("completed");
  // Sent after the change, so nothing is newer than the request and the server's value stands.
  await dispatch(getUserDetails());
  expect(state()).toBe("unstarted");
});
