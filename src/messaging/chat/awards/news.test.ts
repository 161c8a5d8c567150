import { expect, test } from "vitest";
import { celebratesMission } from "../../../achievements/data";
import { checkNetwork } from "../../../core/connectivity";
import { getProjects, getUserDetails } from "../../../core/project";
import { startApp } from "../../../testing";
import type { ChatMessage } from "../../records";
import { checkMission, closeMission, findNewAward, isForWholeProgramme } from "./news";

test("an award counts while it is new, and the last one is for the whole programme", () => {
  const award = (badge: number, more = {}) =>
    ({
      automated: true,
      new_message: true,
      body: `Congratulations you have earned the badge ${badge}`,
      ...more,
    }) as ChatMessage;
  const others = [award(3, { new_message: false }), award(3, { automated: false }), award(11)];
  expect(findNewAward(others)).toBeUndefined();
  expect(findNewAward([...others, award(3)])).toEqual(award(3));
  expect([1, 10].map((badge) => isForWholeProgramme(award(badge)))).toEqual([false, true]);
});

test("an accomplished programme is celebrated once, even if the service's word of it got lost or the profile fails", async () => {
  const { dispatch, store, service } = await startApp({ signedInAs: "sam" });
  await dispatch(getProjects());
  await dispatch(getUserDetails());
  const celebrates = async () => {
    await dispatch(checkMission());
    return celebratesMission(store.getState());
  };
  expect(await celebrates()).toBe(false);
  service.awardBadge("Sam", "Lighthouse", 10);
  service.next("GET", "badges", { cut: true, takesEffect: true });
  expect(await celebrates()).toBe(false);
  service.next("GET", "users", { status: 500, body: {} });
  expect(await celebrates()).toBe(false);
  expect(await celebrates()).toBe(true);

  await dispatch(closeMission());
  for (const award of service.records.projectUserBadges.all) award.updated_at = award.created_at;
  expect(await celebrates()).toBe(false);
});

test("an accomplished programme is celebrated although the phone changed networks during the check", async () => {
  const { dispatch, store, service } = await startApp({ signedInAs: "sam" });
  await dispatch(getProjects());
  await dispatch(getUserDetails());
  await dispatch(checkNetwork({ isConnected: true, type: "wifi" }));
  service.awardBadge("Sam", "Lighthouse", 10);
  service.next("GET", "badges", { noReply: true, takesEffect: true });
  const checking = dispatch(checkMission());
  const award = service.records.projectUserBadges.all.at(-1);
  await expect.poll(() => award?.updated_at).not.toBe(award?.created_at);
  await dispatch(checkNetwork({ isConnected: true, type: "cellular" }));
  await checking;
  await dispatch(checkMission());
  expect(celebratesMission(store.getState())).toBe(true);
});
