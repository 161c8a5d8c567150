import { describe, expect, test } from "vitest";
import { startApp, stateWith } from "../testing";
import { callName, tokenCheck, tokenRequest } from "./call/requests";
import { beginCall, checkVideoCallStatus, isCalling, isCallShown } from "./call/status";
import { feedbackAttributes, sendFeedback } from "./feedback/videoFeedback";

const max = { channelId: 4, channelName: "Max Moor" };

test("there is one call at a time, and none before the feedback on the last", async () => {
  const { store, dispatch } = await startApp();
  const { getState } = store;
  dispatch(beginCall(max));
  dispatch(beginCall({ channelId: 5, channelName: "Somebody else" }));
  expect(getState().tokenPayload).toMatchObject({ callStatus: "connecting", called: max });
  expect(getState().serviceProvider.serviceProvider).toBe("twilio");
  dispatch(checkVideoCallStatus("disconnected"));
  dispatch(beginCall({ ...max, channelId: 6 }));
  expect([isCalling(getState()), isCallShown(getState())]).toEqual([false, true]);
  for (const status of [null, "only", "missed-call"] as const) {
    dispatch(checkVideoCallStatus(status));
    dispatch(beginCall(max));
    expect(isCalling(getState())).toBe(true);
  }
  dispatch({ type: "SWITCH_PROJECT" });
  expect(getState().tokenPayload).toMatchObject({ callStatus: null, called: null });
});

test("the project decides through which service its people call", () => {
  const project = { zoom_video_call_enabled: true };
  const actions: object[] = [];
  beginCall(max)(((action: object) => actions.push(action)) as never, () => stateWith({ project }));
  expect(actions[0]).toMatchObject({ serviceProvider: "Zoom" });
});

test("an answer without a room is a failure", async () => {
  const { dispatch, service, store } = await startApp({ signedInAs: "mia" });
  const { id } = service.as("mia").channel("Mia and Max");
  const ask = () => dispatch(tokenCheck(tokenRequest(store.getState(), id)));
  const { room_id } = await ask();
  for (const data of [{}, { attributes: { access_token: "a.b.c" } }]) {
    service.next("POST", "tokens", { status: 200, body: { data } });
    await expect(ask()).rejects.toBeDefined();
  }
  expect(store.getState().tokenPayload).toMatchObject({ fetching: false, tokenPayload: { room_id } });
});

test.each([
  ["Mia", "field", "Mia F."],
  ["Mia", "", "Mia"],
  ["Mia", undefined, "Mia"],
])("%s %s is called %s", (first_name, last_name, name) => {
  const userDetailPayload = {
    data: [{ id: "7" }],
    included: [{ type: "users", attributes: { first_name, last_name } }],
  };
  expect(callName(stateWith({ since: [{ type: "GET_USER_DETAIL_SUCCESS", userDetailPayload }] }))).toBe(name);
});

describe("feedback", () => {
  const untouched = { suggestions: "", rating: 0, hasConcerns: false };
  const stateAfter = (token: object | null) =>
    stateWith({
      since: [
        { type: "CALL_BEGUN", called: max },
        ...(token ? [{ type: "TOKENS_SUCCESS", tokenPayload: token }] : []),
      ],
    });
  const answers = (hasConcerns: boolean) =>
    feedbackAttributes(stateAfter(null), { ...untouched, hasConcerns }).data[0].answers;

  test("that arrives late leaves the next call alone", async () => {
    const { dispatch, service, store } = await startApp({ signedInAs: "mia" });
    dispatch(beginCall(max));
    dispatch(checkVideoCallStatus("disconnected"));
    service.next("POST", "video_call_feedbacks", { delay: 50 });
    const sent = dispatch(sendFeedback(untouched));
    dispatch(checkVideoCallStatus(null));
    dispatch(beginCall({ ...max }));
    await sent;
    expect(service.records.callFeedbacks.all).toHaveLength(1);
    expect(isCalling(store.getState())).toBe(true);
  });

  test("speaks of the call that is over", () => {
    expect(
      feedbackAttributes(stateAfter({ schedule_call_id: 9 }), { ...untouched, rating: 2 }),
    ).toMatchObject({
      schedule_call_id: 9,
      channel_id: 4,
      project_user_id: "7",
      ratings: 2,
    });
    expect(feedbackAttributes(stateAfter({}), untouched)).toMatchObject({
      schedule_call_id: false,
      ratings: "",
    });
    expect(feedbackAttributes(stateAfter(null), untouched).schedule_call_id).toBeNull();
    expect([answers(true), answers(false)]).toEqual([
      [1, 0],
      [0, 1],
    ]);
  });
});
