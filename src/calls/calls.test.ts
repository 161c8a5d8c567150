/*
 * Checks the calls' part of the store together with the requests and the feedback form, mostly in
 * a started app with a fake server. The tests move the call status by dispatching the same actions
 * as the app, then read the state or the server's records. They cover when a call may begin, what
 * the token request accepts, the name shown to others, and that feedback stays tied to its own
 * call.
 */
import { describe, expect, test } from "vitest";
import { getUserDetails, refreshProject } from "../core/project";
import { sendWritten, write } from "../core/written";
import { startApp, stateWith } from "../testing";
import { callName, tokenCheck, tokenRequest } from "./call/requests";
import {
  beginCall,
  checkVideoCallStatus,
  feedbackForm,
  isCalling,
  isCallShown,
  isFeedbackDue,
} from "./call/status";
import { feedbackAttributes, newFeedback, sendFeedback } from "./feedback/videoFeedback";

const max = { channelId: 4, channelName: "Max Moor" };

test("there is one call at a time, and none before the feedback on the last", async () => {
  const { store, dispatch } = await startApp();
  const { getState } = store;
  dispatch(beginCall(max));
  // Ignored, because the first call is still connecting. The channel in the store stays `max`.
  dispatch(beginCall({ channelId: 5, channelName: "Somebody else" }));
  expect(getState().tokenPayload).toMatchObject({ callStatus: "connecting", called: max });
  expect(getState().serviceProvider.serviceProvider).toBe("twilio");
  dispatch(checkVideoCallStatus("disconnected"));
  // Also ignored: after "disconnected" the feedback is due, so a call counts as shown although
  // none is running.
  dispatch(beginCall({ ...max, channelId: 6 }));
  expect([isCalling(getState()), isCallShown(getState())]).toEqual([false, true]);
  // None of these three ends asks for feedback, so the next call can begin at once.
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
  // The thunk is run by hand with a dispatch that only collects, so the state doesn't change
  // between its steps. The provider comes first, before the call is announced.
  beginCall(max)(((action: object) => actions.push(action)) as never, () => stateWith({ project }));
  expect(actions[0]).toMatchObject({ serviceProvider: "Zoom" });
});

test("an answer without a room is a failure", async () => {
  const { dispatch, service, store } = await startApp({ signedInAs: "mia" });
  const { id } = service.as("mia").channel("Mia and Max");
  const ask = () => dispatch(tokenCheck(tokenRequest(store.getState(), id)));
  const { room_id } = await ask();
  // The first reply has no attributes at all, the second a token but no room name. Both come with
  // status 200, so only the check in `tokenCheck` can reject them.
  for (const data of [{}, { attributes: { access_token: "a.b.c" } }]) {
    service.next("POST", "tokens", { status: 200, body: { data } });
    await expect(ask()).rejects.toBeDefined();
  }
  // The failures end the fetching but leave the token of the first, successful request in place.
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
  test("that arrives late leaves the next call alone", async () => {
    const { dispatch, service, store } = await startApp({ signedInAs: "mia" });
    dispatch(beginCall(max));
    dispatch(checkVideoCallStatus("disconnected"));
    service.next("POST", "video_call_feedbacks", { delay: 50 });
    const sent = dispatch(sendFeedback(dispatch(newFeedback())));
    dispatch(checkVideoCallStatus(null));
    // The new call has the same channel and name as the old one. Only the identity of the stored
    // object tells them apart, and it keeps the late answer from resetting the status to null.
    dispatch(beginCall({ ...max }));
    await sent;
    expect(service.records.callFeedbacks.all).toHaveLength(1);
    expect(isCalling(store.getState())).toBe(true);
  });

  test("speaks of the call that is over, also when the app has ended since", async () => {
    const { dispatch, restart, service } = await startApp({ signedInAs: "mia" });
    await dispatch(refreshProject());
    await dispatch(getUserDetails());
    dispatch(beginCall(max));
    // Puts a token into the store as if the server had sent it. No token gives null as the
    // schedule id, a token without an id gives false, and otherwise the id itself is sent.
    const attributes = (token: object | null) => {
      dispatch({ type: "TOKENS_SUCCESS", tokenPayload: token });
      return feedbackAttributes(dispatch(newFeedback()));
    };
    expect(attributes(null)).toMatchObject({ schedule_call_id: null, channel_id: 4, ratings: "" });
    expect(attributes({})).toMatchObject({ schedule_call_id: false, data: { 0: { answers: [0, 1] } } });
    expect(attributes({ schedule_call_id: 9 })).toMatchObject({ schedule_call_id: 9 });
    dispatch(checkVideoCallStatus("disconnected"));
    dispatch(write(feedbackForm, dispatch(newFeedback()), { hasConcerns: true }));

    // The id 9 and the channel 4 expected below come from the draft, which was written before the
    // restart and carries the details of its call.
    const again = await restart();
    expect(isFeedbackDue(again.store.getState())).toBe(true);
    await again.dispatch(
      sendWritten(feedbackForm, again.dispatch(newFeedback()), (said) => again.dispatch(sendFeedback(said))),
    );
    expect(isFeedbackDue(again.store.getState())).toBe(false);
    const [stored] = service.records.callFeedbacks.all;
    expect(stored).toMatchObject({ schedule_call_id: 9, channel_id: 4, data: { 0: { answers: [1, 0] } } });
  });
});
