import { expect, test } from "vitest";
import { onToast } from "../core/messages";
import { getProjects, getUserDetails, projectUserId } from "../core/project";
import { Strings } from "../core/texts";
import { startApp } from "../testing";
import { earnedBatch } from "./badges";
import { badgeOf, badgesEarned, downloadCertificate, hasEarned } from "./data";

async function sam() {
  const app = await startApp({ signedInAs: "sam" });
  await app.dispatch(getProjects());
  await app.dispatch(getUserDetails());
  return { ...app, id: projectUserId(app.store.getState()) ?? "" };
}

test("an earned badge has the date of its last award, and none without one", async () => {
  const { store, dispatch, service, id } = await sam();
  const award = (badge_id: number, created_at: string) => ({
    type: "project_user_badges",
    id: created_at,
    attributes: { badge_id, created_at },
  });
  const data = ["3", "4", "12"].map((badge) => ({ type: "badges", id: badge, attributes: {} }));
  const earned = async (body: object) => {
    service.next("GET", "badges", { status: 200, body });
    const list = await dispatch(earnedBatch(id));
    return list.data?.map((badge) => [badge.id, badge.attributes?.date]);
  };

  const included = [award(3, "2025-03-01T10:00:00Z"), award(3, "2025-03-05T10:00:00Z")];
  expect(await earned({ data, included })).toEqual([
    ["3", "2025-03-05T10:00:00Z"],
    ["4", undefined],
    ["12", undefined],
  ]);
  expect(hasEarned("4")(store.getState())).toBe(true);
  expect(await earned({ data, included: [] })).toEqual([]);
  expect(badgesEarned(store.getState())).toBe(0);
});

test("the words for an award skip one number", () => {
  const { BADGE_5, BADGE_7, BADGE_11 } = Strings.MY_BADGES_SCREEN;
  expect(["5", "6", "10", "11"].map((id) => badgeOf(id)?.award)).toEqual([
    BADGE_5,
    BADGE_7,
    BADGE_11,
    undefined,
  ]);
});

test("whatever comes in place of a certificate isn't saved, and the user is told", async () => {
  const { dispatch, service } = await sam();
  const toasts: string[] = [];
  const stop = onToast(({ text }) => toasts.push(text));
  const answers = [
    {},
    { status: 200, body: { data: { attributes: { certificate_pdf: btoa("<html>") } } } },
    { status: 422, body: { errors: [{ title: "Ask your coordinator" }] } },
    { status: 500, body: {} },
  ];
  for (const answer of answers) {
    service.next("POST", "gamification_certificates", answer);
    await dispatch(downloadCertificate());
  }
  stop();
  const { MISSION_ACCOMPLISHED_TOAST_TEXT, ERROR_TOAST_TEXT } = Strings.ACHIEVEMENT_SCREEN;
  expect(toasts).toEqual([
    MISSION_ACCOMPLISHED_TOAST_TEXT,
    ERROR_TOAST_TEXT,
    "Ask your coordinator",
    Strings.APP_NOTICES.SOMETHING_WENT_WRONG,
  ]);
});
