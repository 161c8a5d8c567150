import type { Fault } from "../../components";
import { ethnicityInEnglish } from "../../components/personalDetails/ethnicities";
import { SELF_DESCRIBED } from "../../components/personalDetails/genders";
import { formatDate } from "../../core/formatting";
import { included, type ListDocument } from "../../core/http";
import type { Ethnicity, ProfileDocument } from "../../core/project";
import { Strings } from "../../core/texts";
import { plainContact, plainPostcode, validate } from "../../core/validation";

export interface ProfileForm {
  firstName: string;
  lastName: string;
  email: string;
  phoneNumber: string;
  postcode: string;
  dateOfBirth: string;
  gender: string | null;
  genderDescription: string;
  /**
   * The English name, which the server uses. Undefined if the profile has an ethnicity that isn't in the server's list.
   */
  ethnicity: string | undefined;
  notificationType: string;
  messageNotifications: boolean;
}

interface Documents {
  profile: ProfileDocument;
  ethnicities: ListDocument<Ethnicity> | null | undefined;
  messageNotifications?: boolean;
}

export function formOf({ profile, ethnicities, messageNotifications = false }: Documents): ProfileForm {
  const about = profile.data?.attributes ?? {};
  return {
    firstName: about.first_name ?? "",
    lastName: about.last_name ?? "",
    email: about.email ?? "",
    phoneNumber: about.phone_number ?? "",
    postcode: about.postcode ?? "",
    dateOfBirth: about.dob ?? "",
    gender: about.gender || null,
    genderDescription: about.gender_description ?? "",
    ethnicity: ethnicityOf(profile, ethnicities),
    notificationType: about.notification_type ?? "",
    messageNotifications,
  };
}

/** The profile contains the ethnicity's position in the server's list. */
function ethnicityOf(profile: ProfileDocument, ethnicities: Documents["ethnicities"]) {
  if (!profile.included?.length) return "";
  const details = included(profile, "user_pii_details")[0]?.attributes;
  return ethnicities?.data?.[Number(details?.ethnicity_id) - 1]?.attributes?.description;
}

/** The first validation error, in the user's language. */
export function faultOf(
  form: ProfileForm,
  { withDetails }: { withDetails: boolean },
): Fault<keyof ProfileForm> | undefined {
  const messages = Strings.VALIDATION_MESSAGES;
  const rules: [field: keyof ProfileForm, isWrong: boolean, text: string][] = [
    ["firstName", !form.firstName.trim(), messages.INVALID_FIRST_NAME],
    ["lastName", !form.lastName.trim(), messages.INVALID_LAST_NAME],
    [
      "email",
      !!form.email.trim() && validate("email", form.email.trim()) !== null,
      messages.INVALID_USERNAME,
    ],
    [
      "phoneNumber",
      !!form.phoneNumber.trim() && validate("phoneNumber", form.phoneNumber) !== null,
      messages.INVALID_PHONE_NUMBER,
    ],
    ["postcode", validate("postalCode", form.postcode) !== null, messages.INVALID_POSTAL_CODE],
    ["email", !form.email.trim() && !form.phoneNumber.trim(), messages.EMAIL_PHONE_MESSAGE],
    [
      "genderDescription",
      form.gender === SELF_DESCRIBED && !form.genderDescription.trim(),
      messages.INVALID_GENDER_DESCRIPTION,
    ],
    ["gender", withDetails && !form.gender, messages.INVALID_GENDER],
    ["ethnicity", withDetails && form.ethnicity === undefined, messages.INVALID_ETHNICITY],
  ];
  const broken = rules.find(([, isWrong]) => isWrong);
  return broken && { field: broken[0], text: broken[2] };
}

/**
 * Converts the form to the request's attributes. An empty ethnicity means "unchanged" to the server, so it is sent only
 * if it differs from `saved`.
 */
export function userAttributes(form: ProfileForm, saved: ProfileForm) {
  const ethnicity = form.ethnicity === saved.ethnicity ? undefined : ethnicityInEnglish(form.ethnicity);
  return {
    first_name: form.firstName.trim(),
    last_name: form.lastName.trim(),
    // Null, not "": addresses must be unique, and two users with an empty one would clash.
    email: plainContact(form.email) || null,
    phone_number: plainContact(form.phoneNumber) || null,
    postcode: plainPostcode(form.postcode),
    dob: formatDate(form.dateOfBirth, "YYYY-MM-DD") || null,
    gender: form.gender,
    gender_description: form.gender === SELF_DESCRIBED ? form.genderDescription.trim() : null,
    ethnicity_category: ethnicity?.category ?? "",
    ethnicity_description: ethnicity?.name ?? "",
    notification_type: form.notificationType,
  };
}

export const differs = (one: ProfileForm, other: ProfileForm) =>
  (Object.keys(one) as (keyof ProfileForm)[]).some((name) => one[name] !== other[name]);

/** The fields that differ from the saved values. */
export const changesIn = (form: Partial<ProfileForm>, saved: ProfileForm): Partial<ProfileForm> =>
  Object.fromEntries(
    Object.entries(form).filter(([name, value]) => value !== saved[name as keyof ProfileForm]),
  );

/** Merges newly loaded values into the form. Unsaved changes are kept. */
export const withChanges = (loaded: ProfileForm, form: ProfileForm, saved: ProfileForm): ProfileForm => ({
  ...loaded,
  ...changesIn(form, saved),
});

const fields: Record<string, keyof ProfileForm> = {
  first_name: "firstName",
  last_name: "lastName",
  email: "email",
  phone_number: "phoneNumber",
  postcode: "postcode",
  dob: "dateOfBirth",
  gender: "gender",
  gender_description: "genderDescription",
};

/**
 * Finds the field that a server error refers to, as in "dob - must be in the past". `words`: the message for the user.
 */
export function refusedField(detail = "", words = detail): Fault<keyof ProfileForm> | undefined {
  const [prefix = "", name = ""] = /^(\w+) - /.exec(detail) ?? [];
  const field = Object.hasOwn(fields, name) ? fields[name] : undefined;
  return field && { field, text: words.replace(prefix, "") };
}
