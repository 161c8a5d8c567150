import { expect, test } from "vitest";
import { recordOf, rowsOf } from "../core/lists";
import { getSelectedProject, getUserDetails } from "../core/project";
import { startApp } from "../testing";
import { getMenteeActivities } from "./list/activities";
import { reviewedRun } from "./question/page";

async function inLighthouse(signedInAs: string) {
  const app = await startApp({ signedInAs });
  await app.dispatch(getSelectedProject(app.service.records.projects.first({ name: "Lighthouse" })?.id));
  await app.dispatch(getUserDetails());
  return app;
}

test("a mentor who comes from the conversation reads which activity it is", async () => {
  const { service, dispatch, store } = await inLighthouse("max");
  const run = service.records.projectUserActivities.first({ state: "completed" });
  const { attributes } = await dispatch(reviewedRun(String(run?.id)));
  const activity = recordOf(store.getState(), "activities", attributes?.activity_id);
  expect(activity?.attributes?.title).toBeTruthy();
});

test("activities stand in the order in which they come beside the list", async () => {
  const { service, dispatch, store } = await inLighthouse("mia");
  const attached = (id: string, activity_id: number) => ({
    type: "attached_activities",
    id,
    attributes: { activity_id },
  });
  const included = ["8", "7"].map((id) => ({ type: "activities", id, attributes: { title: id } }));
  const body = { data: [attached("1", 7), attached("2", 8)], included, meta: { record_count: 2 } };
  service.next("GET", "attached_activities", { status: 200, body });
  await dispatch(getMenteeActivities());
  const shown = rowsOf(store.getState(), getMenteeActivities);
  expect(shown.map(({ attributes }) => attributes?.activity_id)).toEqual([8, 7]);
});
