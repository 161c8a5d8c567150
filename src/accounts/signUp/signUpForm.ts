import type { Fault } from "../../components";
import { SELF_DESCRIBED } from "../../components/personalDetails/genders";
import { Strings } from "../../core/texts";
import {
  checkNullOrWhiteSpaces,
  checkWhiteSpaces,
  plainContact,
  plainPostcode,
  validate,
} from "../../core/validation";
import { localeNow } from "../language/localeNow";
import type { InvitationDocument, ProjectCodeDocument } from "../records";
import type { NewUser } from "./registration";

export interface SignUpForm {
  firstName: string;
  lastName: string;
  identifier: string;
  password: string;
  postcode: string;
  dateOfBirth: string;
  gender: string | null;
  genderDescription: string;
  ethnicity: { category: string; name: string } | null;
}

/** The access code or the invitation. */
interface Admissions {
  code?: ProjectCodeDocument["data"];
  invitation?: InvitationDocument["data"];
}

export function formFor({ invitation }: Admissions): SignUpForm {
  const { first_name = "", last_name = "", email = "" } = invitation?.attributes ?? {};
  return {
    firstName: first_name,
    lastName: last_name,
    identifier: email,
    password: "",
    postcode: "",
    dateOfBirth: "",
    gender: null,
    genderDescription: "",
    ethnicity: null,
  };
}

/** Mentors and mentees are asked for gender and ethnicity, coordinators are not. */
export const asksForDetails = (roleId: number | undefined) => roleId === 2 || roleId === 3;

export const isFilledIn = (form: SignUpForm) =>
  ![form.firstName, form.lastName, form.identifier, form.password, form.postcode, form.dateOfBirth].some(
    checkNullOrWhiteSpaces,
  );

/** The first validation error, in the user's language. */
export function faultOf(
  form: SignUpForm,
  { withDetails }: { withDetails: boolean },
): Fault<keyof SignUpForm> | undefined {
  const at = (field: keyof SignUpForm, text: string | null) => (text ? { field, text } : undefined);
  const messages = Strings.VALIDATION_MESSAGES;
  if (checkWhiteSpaces(form.identifier)) return at("identifier", messages.INVALID_USERNAME_PHONE_NUMBER);
  if (form.gender === SELF_DESCRIBED && checkWhiteSpaces(form.genderDescription)) {
    return at("genderDescription", messages.INVALID_GENDER_DESCRIPTION);
  }
  if (withDetails && !form.gender) return at("gender", messages.INVALID_GENDER);
  if (withDetails && !form.ethnicity) return at("ethnicity", messages.INVALID_ETHNICITY);
  return (
    at("identifier", validate("username", form.identifier.trim())) ??
    at("password", validate("password", form.password)) ??
    at("postcode", validate("postalCode", form.postcode))
  );
}

const oneLine = (pasted: string) => pasted.trim().replace(/\s*[\r\n]+\s*/g, " ");

/** Converts the form to the request's attributes. */
export function newUser(form: SignUpForm, { code, invitation }: Admissions): NewUser {
  const withDetails = asksForDetails((code ?? invitation)?.attributes?.project_role_id);
  return {
    dob: form.dateOfBirth,
    email_or_phone_number: plainContact(form.identifier),
    first_name: oneLine(form.firstName),
    last_name: oneLine(form.lastName),
    password: form.password,
    postcode: plainPostcode(form.postcode),
    project_code_id: code?.id ?? "",
    project_invitation_id: invitation?.id ?? "",
    language: localeNow(),
    gender: withDetails ? form.gender : null,
    gender_description: form.gender === SELF_DESCRIBED ? form.genderDescription : null,
    ethnicity_category: (withDetails && form.ethnicity?.category) || null,
    ethnicity_description: (withDetails && form.ethnicity?.name) || null,
  };
}
