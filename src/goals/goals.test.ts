import { expect, test } from "vitest";
import { recordOf } from "../core/lists";
import { getUserDetails, projectUserId, refreshProject } from "../core/project";
import { startApp } from "../testing";
import {
  certificateImage,
  getGoalSteps,
  getOffBoardingCertificate,
  getPersonalGoal,
  getPersonalGoalsDetails,
  getProgrammeGoalsDetails,
} from "./data";

test("goals and steps come with what they are about, the personal goal with its owner", async () => {
  const { store, dispatch } = await startApp({ signedInAs: "zoe" });
  await dispatch(refreshProject());
  await dispatch(getUserDetails());
  const me = projectUserId(store.getState()) ?? "";
  const titles = (list: {
    data?: { attributes?: { definition?: { details?: { title?: string } } } }[] | null;
  }) => list.data?.map(({ attributes }) => attributes?.definition?.details?.title);

  expect(titles(await dispatch(getPersonalGoalsDetails(me)))).toContain("Join a club");
  const topics = await dispatch(getProgrammeGoalsDetails(me));
  expect(titles(topics)).toEqual(["Know my strengths", "See the world of work", "Make a plan"]);
  const goalId = String(topics.data?.[1]?.attributes?.goal_id);
  const tasks = await dispatch(getGoalSteps({ projectUserId: me, goalId }));
  expect(titles(tasks)).toEqual(["Visit a company", "Talk to an expert"]);

  const [goal] = (await dispatch(getPersonalGoal(me))).data ?? [];
  expect(goal?.attributes?.total_goal_action_count).toBe(5);
  const owner = recordOf(store.getState(), "project_users", me);
  expect(owner?.attributes?.my_mentoring_goal).toBe("Talk to people I don't know");

  await dispatch(getOffBoardingCertificate());
  expect(certificateImage(store.getState())).toMatch(/^iVBOR/);
});
