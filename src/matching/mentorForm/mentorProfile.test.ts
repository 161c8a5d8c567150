/*
 * Runs the profile's loading and saving against the test service, and checks both the requests
 * sent and the state left in the store. Projects and user details are loaded first, because the
 * actions read the membership from the store.
 */
import { expect, test } from "vitest";
import { requestBody } from "../../core/http";
import { getProfileDetail, getProjects, getUserDetails, ownProfile } from "../../core/project";
import { startApp } from "../../testing";
import { isProfileSubmitted, typeformMentorData } from "../data";
import { saveMentorProfile } from "./saveMentorProfile";

test("a new mentor gets one empty profile, also when the first attempt fails, and then that one is loaded", async () => {
  const { service, store, dispatch } = await startApp({ signedInAs: "ray" });
  // Keeps the method and the first part of the path, so the comparison doesn't depend on ids.
  const asked = () =>
    service.requests
      .filter(({ path }) => path.startsWith("mentor_profiles") || path.startsWith("get_form"))
      .map(({ method, path }) => `${method} ${path.split("/")[0]}`);
  await dispatch(getProjects());
  await dispatch(getUserDetails());

  service.next("POST", "mentor_profiles", { status: 500 });
  await expect(dispatch(typeformMentorData())).rejects.toMatchObject({ status: 500 });
  expect(await Promise.all([dispatch(typeformMentorData()), dispatch(typeformMentorData())])).toEqual([
    undefined,
    undefined,
  ]);
  await dispatch(typeformMentorData());
  // The first POST is the one that failed. The two simultaneous calls and the later one add a
  // single POST between them.
  expect(asked()).toEqual(["POST mentor_profiles", "POST mentor_profiles", "GET get_form"]);
  expect(isProfileSubmitted(store.getState())).toBe(false);

  // Reloading the user brings in the link from the membership to the new profile, so the next call
  // fetches it instead of stopping early.
  await dispatch(getUserDetails());
  expect(await dispatch(typeformMentorData())).toMatchObject({ data: { type: "mentor_profiles" } });
  expect(asked().slice(3)).toEqual(["GET mentor_profiles", "GET get_form"]);
  expect(store.getState().typeformMentorDataReducer.getFormMentorPayload?.fields).not.toHaveLength(0);

  // A reply without fields is rejected before it is stored, so the form loaded earlier stays.
  service.next("GET", "get_form", { body: { title: "No questions" } });
  await expect(dispatch(typeformMentorData())).rejects.toBeTruthy();
  expect(store.getState().typeformMentorDataReducer.getFormMentorPayload?.fields).not.toHaveLength(0);
});

test("the held profile has what was saved, although its reload is lost", async () => {
  const { service, store, dispatch } = await startApp({ signedInAs: "ida" });
  await dispatch(getProjects());
  await Promise.all([dispatch(getUserDetails()), dispatch(getProfileDetail())]);
  await dispatch(typeformMentorData());
  // Saving doesn't wait for this reload and still returns true. The new biography is in the store
  // because `profileSaved` put it there beforehand, next to the attributes already held.
  service.next("GET", "users", { cut: true });
  const person = requestBody("users", { biography: "Ask me about the sea." });
  expect(await dispatch(saveMentorProfile({ person, profile: requestBody("mentor_profiles", {}) }))).toBe(
    true,
  );
  expect(ownProfile(store.getState())).toMatchObject({
    first_name: "Ida",
    biography: "Ask me about the sea.",
  });
});
