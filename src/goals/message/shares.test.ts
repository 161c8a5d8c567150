import { expect, test } from "vitest";
import { listOf } from "../../core/lists";
import { getUserDetails, projectUserId, refreshProject } from "../../core/project";
import { channelsUser, displayChannelItems, getChannels, getChannelsName } from "../../messaging/data";
import { startApp } from "../../testing";
import { getPersonalGoalsDetails } from "../goals";
import { shareWithMentorGoalsNotes, shareWithMentorNotes } from "./shares";

const lost = { status: 504, malformed: true };

test("equal words reach the mentor each time, and once each time, whatever happens to the answers", async () => {
  const { service, store, dispatch } = await startApp({ signedInAs: "zoe" });
  await dispatch(refreshProject());
  await dispatch(getUserDetails());
  await Promise.all([dispatch(getChannels()), dispatch(channelsUser())]);
  await dispatch(displayChannelItems(getChannelsName(store.getState())));
  const { id: channelId } = service.as("Zoe").channel("Zoe and Jon");
  const me = projectUserId(store.getState()) ?? "";
  const steps = listOf(getPersonalGoalsDetails, me);
  const open = (await dispatch(steps())).data?.filter(({ attributes }) => !attributes?.is_completed) ?? [];
  const stepId = (place: number) => open[place]?.id ?? "";
  const isDone = (place: number) => service.records.projectUserGoalActions.get(stepId(place)).is_completed;

  const message = "I have done it!";
  const messages = () => service.records.messages.where({ channel_id: channelId, body: message }).length;
  const share = (place: number) =>
    dispatch(shareWithMentorGoalsNotes({ message, channelId, stepId: stepId(place), steps }));
  await share(0);
  service.next("POST", "goal_notes/share", lost);
  await expect(share(1)).rejects.toBeTruthy();
  expect(isDone(1)).toBe(false);
  service.next("POST", "goal_notes/share", { ...lost, takesEffect: true });
  await share(1);
  expect([isDone(1), messages()]).toEqual([true, 2]);

  // For steps completed earlier and for last messages, only the conversation shows whether the message was posted.
  const say = () => dispatch(shareWithMentorNotes({ message, channelId }));
  for (const [path, send] of [
    ["goal_notes/share", () => share(0)],
    ["off_boardings/share", say],
  ] as const) {
    const before = messages();
    service.next("POST", path, lost);
    await expect(send()).rejects.toBeTruthy();
    service.next("POST", path, { ...lost, takesEffect: true });
    await send();
    expect(messages()).toBe(before + 1);
  }
});
