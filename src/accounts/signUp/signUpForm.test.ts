import { expect, test } from "vitest";
import { ethnicityCategory, welshEthnicityItems } from "../../components/personalDetails/ethnicities";
import { Strings } from "../../core/texts";
import { asksForDetails, faultOf, formFor, isFilledIn, newUser, type SignUpForm } from "./signUpForm";

const filled: SignUpForm = {
  ...formFor({}),
  firstName: " Nell\nMair ",
  lastName: "Grove",
  identifier: "nell@example.org",
  password: "12345678",
  postcode: "CF10 1AA",
  dateOfBirth: "2008-05-04",
  gender: "female",
  ethnicity: { category: "White", name: "Irish" },
};
const messages = Strings.VALIDATION_MESSAGES;

test.each<[Partial<SignUpForm>, string | null]>([
  [{}, null],
  [{ identifier: "07700900123 " }, null],
  [{ identifier: " nell@example.org" }, messages.INVALID_USERNAME_PHONE_NUMBER],
  [{ identifier: "nell😀", password: "short" }, messages.INVALID_USERNAME],
  [{ identifier: "nell@\nexample.org" }, messages.INVALID_USERNAME],
  [{ gender: "prefer to self-describe" }, messages.INVALID_GENDER_DESCRIPTION],
  [{ gender: "prefer to self-describe", genderDescription: "me" }, null],
  [{ gender: null, ethnicity: null }, messages.INVALID_GENDER],
  [{ ethnicity: null, password: "short" }, messages.INVALID_ETHNICITY],
  [{ password: "1234567" }, messages.INVALID_PASSWORD_LENGTH],
  [{ identifier: "07700 900 123", postcode: "CF 101AA " }, null],
  [{ postcode: "CF10" }, messages.INVALID_POSTAL_CODE],
])("with %o the form says %s", (changes, problem) => {
  expect(faultOf({ ...filled, ...changes }, { withDetails: true })?.text ?? null).toBe(problem);
});

test("only mentors and mentees are asked for gender and ethnicity", () => {
  expect([1, 2, 3, 4, undefined].filter(asksForDetails)).toEqual([2, 3]);
  expect(faultOf({ ...filled, gender: null, ethnicity: null }, { withDetails: false })).toBeUndefined();
});

test("the button waits for everything that must be filled in", () => {
  expect(isFilledIn(filled)).toBe(true);
  for (const field of ["firstName", "lastName", "identifier", "password", "postcode", "dateOfBirth"]) {
    expect(isFilledIn({ ...filled, [field]: "  " }), field).toBe(false);
  }
});

test("the new user's record follows the admissions and the language", () => {
  const code = { id: "7", attributes: { project_role_id: 3 } };
  const invitation = { id: "8", attributes: { project_role_id: 1 } };
  const written = {
    dob: "2008-05-04",
    email_or_phone_number: "nell@example.org",
    first_name: "Nell Mair",
    last_name: "Grove",
    password: "12345678",
    postcode: "CF10 1AA",
    project_code_id: "7",
    project_invitation_id: "",
    language: "en",
    gender: "female",
    gender_description: null,
    ethnicity_category: "White",
    ethnicity_description: "Irish",
  };
  expect(newUser(filled, { code })).toEqual(written);
  expect(newUser(filled, { invitation })).toEqual({
    ...written,
    project_code_id: "",
    project_invitation_id: "8",
    gender: null,
    ethnicity_category: null,
    ethnicity_description: null,
  });

  Strings.setLanguage("cy");
  const chinese = welshEthnicityItems[2]?.children[3] ?? { id: 0, name: "" };
  const ethnicity = { category: ethnicityCategory(chinese.id), name: chinese.name };
  expect(newUser({ ...filled, ethnicity }, { code })).toMatchObject({
    language: "dy",
    ethnicity_category: "Asiaidd neu Asiaidd Prydeinig",
    ethnicity_description: " Tsieineaidd",
  });
  Strings.setLanguage("en");
});
