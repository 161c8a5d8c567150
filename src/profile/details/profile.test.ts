import { afterEach, expect, test } from "vitest";
import { getUserDetails, refreshProject } from "../../core/project";
import { Strings } from "../../core/texts";
import { startApp } from "../../testing";
import { loadProfile, type Saved, saveProfile } from "./exchange";
import { faultOf, formOf, type ProfileForm, userAttributes, withChanges } from "./profileForm";

afterEach(() => Strings.setLanguage("en"));

const filled: ProfileForm = {
  firstName: "Mia",
  lastName: "Field",
  email: "mia@example.org",
  phoneNumber: "",
  postcode: "CF10 1AA",
  dateOfBirth: "2007-04-12",
  gender: "female",
  genderDescription: "",
  ethnicity: "Irish",
  notificationType: "push",
  messageNotifications: true,
};
const messages = Strings.VALIDATION_MESSAGES;

test.each<[Partial<ProfileForm>, keyof ProfileForm | undefined, string?]>([
  [{}, undefined],
  [{ email: " mia@example.org ", phoneNumber: " 07700 900 123", postcode: " cf101aa " }, undefined],
  [{ firstName: "  ", postcode: "" }, "firstName", messages.INVALID_FIRST_NAME],
  [{ lastName: "" }, "lastName", messages.INVALID_LAST_NAME],
  [{ phoneNumber: "12" }, "phoneNumber", messages.INVALID_PHONE_NUMBER],
  [{ email: "", postcode: "CF10" }, "postcode", messages.INVALID_POSTAL_CODE],
  [{ email: " " }, "email", messages.EMAIL_PHONE_MESSAGE],
  [{ email: "", phoneNumber: "07700900123" }, undefined],
  [{ gender: "prefer to self-describe", genderDescription: " " }, "genderDescription"],
  [{ gender: null }, "gender", messages.INVALID_GENDER],
  [{ ethnicity: undefined }, "ethnicity", messages.INVALID_ETHNICITY],
  [{ ethnicity: "" }, undefined],
])("with %o the fault is at %s", (changes, field, text) => {
  const fault = faultOf({ ...filled, ...changes }, { withDetails: true });
  expect(fault?.field).toBe(field);
  if (text) expect(fault?.text).toBe(text);
});

test("coordinators are not asked for gender and ethnicity", () => {
  const form = { ...filled, gender: null, ethnicity: undefined };
  expect(faultOf(form, { withDetails: false })).toBeUndefined();
});

test("the server gets plain contacts, English names, and nothing for what isn't known", () => {
  Strings.setLanguage("cy");
  const form = {
    ...filled,
    firstName: " Mia ",
    phoneNumber: "07700 900 123 ",
    postcode: "cf101aa",
    dateOfBirth: "",
    genderDescription: "left over",
    ethnicity: "Bangladeshi",
  };
  expect(userAttributes(form, filled)).toMatchObject({
    first_name: "Mia",
    phone_number: "07700900123",
    postcode: "cf10 1aa",
    dob: null,
    gender_description: null,
    ethnicity_category: "Asian or Asian British",
    ethnicity_description: "Bangladeshi",
  });
  // An unchanged ethnicity is sent as empty, which the server ignores.
  expect(userAttributes(form, form)).toMatchObject({ ethnicity_category: "", ethnicity_description: "" });
});

test("an ethnicity is what the server's list has at its place", () => {
  const ethnicities = { data: ["Irish", "Arab"].map((description) => ({ attributes: { description } })) };
  const named = (included?: object[]) =>
    formOf({ profile: { data: {}, included }, ethnicities, messageNotifications: true }).ethnicity;
  const details = (ethnicity_id?: number) => [{ type: "user_pii_details", attributes: { ethnicity_id } }];
  expect(named(details(2))).toBe("Arab");
  expect([named(), named([])]).toEqual(["", ""]);
  expect([named(details(3)), named(details()), named([{ type: "projects" }])]).toEqual(
    Array(3).fill(undefined),
  );
});

test("what was typed during a reload stays, everything else follows the server", () => {
  const typed = { ...filled, firstName: "Mi" };
  const loaded = { ...filled, firstName: "Mia", lastName: "Forest" };
  expect(withChanges(loaded, typed, filled)).toEqual({ ...loaded, firstName: "Mi" });
});

test("each of the two requests remembers what it has sent, and only what failed goes out again", async () => {
  const { dispatch, service } = await startApp({ signedInAs: "sam" });
  await dispatch(refreshProject());
  await dispatch(getUserDetails());
  const loaded = await dispatch(loadProfile());
  expect(loaded).toMatchObject({ firstName: "Sam", messageNotifications: expect.any(Boolean) });
  const first: Saved = { user: loaded, messageNotifications: loaded.messageNotifications };
  const puts = () =>
    service.requests.splice(0).flatMap(({ method, path }) => (method === "PUT" ? path.split("/")[0] : []));

  const form = { ...loaded, firstName: "Samson", messageNotifications: !loaded.messageNotifications };
  service.next("PUT", "project_users", { status: 500 });
  puts();
  const half = await dispatch(saveProfile(form, first));
  expect([half.failures.length, puts().sort()]).toEqual([1, ["project_users", "users"]]);
  const whole = await dispatch(saveProfile(form, half.saved));
  expect([whole.failures.length, puts()]).toEqual([0, ["project_users"]]);
  expect(await dispatch(saveProfile(form, whole.saved))).toMatchObject({ isIdle: true });
  expect(service.as("Samson").user.first_name).toBe("Samson");

  // Another device changes a different field meanwhile.
  service.as("Samson").user.postcode = "SA1 1AA";
  const last = await dispatch(saveProfile({ ...form, lastName: "Hill" }, whole.saved));
  expect(last.saved.user).toMatchObject({ lastName: "Hill", postcode: "SA1 1AA" });
  expect(service.as("Samson").user).toMatchObject({ last_name: "Hill", postcode: "SA1 1AA" });
});
