/*
 * Checks the validation rules, their error texts and the normalising of contacts and postcodes
 * through the module's public exports. The rule cases come from a table of accepted and refused
 * values; the remaining tests compare exact results. `validate` reads its messages from the shared
 * `Strings` at the time of the call, so the tests depend on which language is set.
 */
import { afterEach, expect, test } from "vitest";
import { Strings } from "../texts";
import { checkNullOrWhiteSpaces, checkWhiteSpaces, plainContact, plainPostcode, validate } from "./index";

// The language is shared state: without this reset, the test that switches to Welsh would leave it
// set for those that follow.
afterEach(() => Strings.setLanguage("en"));

// Each row is a rule, the values it accepts and the values it refuses. Many refusals miss by one
// detail: "+4407700900123" has eleven digits after +44 where the pattern wants ten, and
// "7700900123" lacks the leading 0. `as const` keeps the rule names literal, as `validate`
// requires.
test.each([
  [
    "email",
    ["sam.lee+1@example.co.uk", '"sam lee"@example.org', "sam@[999.0.0.1]", "SAM@X-Y.ORG"],
    ["", "sam@example", "sam..lee@example.org", "sam@example.org ", "sam lee@example.org", "@example.org"],
  ],
  [
    "username",
    ["07700900123", "07700 900 123", "+44 7700 900123", "٠٧٧٠٠ ٩٠٠١٢٣", "sam@example.org"],
    ["sam", "7700900123"],
  ],
  ["phoneNumber", ["(07700)900123", "07700)900123"], ["+44770090012", "+4407700900123", "sam@example.org"]],
  ["password", ["12345678"], ["1234567", ""]],
  ["projectCode", ["abc123"], ["abc12"]],
  [
    "postalCode",
    ["M1 1AE", "B338TH", "CR2 6XH", "DN55 1PT", "W1A  1HQ", "ec1a 1bb", "gir 0aa", " CF10 1AA "],
    ["QM1 1AE", "M1 1AC", "EC1C 1BB", "AI1 1AA", "M1", "M1 1AE1"],
  ],
] as const)("%s", (rule, good, bad) => {
  // Filtering down to the wrongly judged values makes a failure list them, where a plain true or
  // false wouldn't.
  expect(good.filter((value) => validate(rule, value) !== null)).toEqual([]);
  expect(bad.filter((value) => validate(rule, value) === null)).toEqual([]);
});

test("a refusal speaks the language of the moment", () => {
  // Null is checked as an empty text, so it fails the minimum length and gets the ordinary
  // message.
  expect(validate("password", null)).toBe("can't be blank and should have minimum 8 characters");
  expect(validate("projectCode", "1")).toBe("Project code length should be of 6 characters");
  expect(validate("textRequired", "", "is missing")).toBe("Text required is missing");
  Strings.setLanguage("cy");
  // Only the part from the language table changes; "Project code" is fixed in the rule itself.
  expect(validate("projectCode", "1")).toBe("Project code dylai gynnwys 6 nod");
});

test("numbers and postcodes go out in one form, however they are written", () => {
  const contacts = [
    [" 07700 900 123", "07700900123"],
    ["+44 7700 900123", "+447700900123"],
    ["٠٧٧٠٠ ٩٠٠١٢٣", "07700900123"],
    ["۰۷۷۰۰۹۰۰۱۲۳", "07700900123"],
    ["\u202a+44 7700 900123\u202c", "+447700900123"],
    [" \u200esam@example.org ", "sam@example.org"],
  ];
  for (const [written = "", sent] of contacts) {
    // Trimmed first because the e-mail pattern refuses outer blanks, while `plainContact` below
    // gets the text as written and has to remove them itself.
    expect(validate("username", written.trim())).toBe(null);
    expect(plainContact(written)).toBe(sent);
  }
  // Blanks are removed, then one is put before the last three characters: "cf10  1aa " becomes
  // "cf101aa" and then "cf10 1aa". Upper and lower case stay as typed.
  expect(["CF101AA", "cf10  1aa ", "M1 1AE"].map(plainPostcode)).toEqual(["CF10 1AA", "cf10 1aa", "M1 1AE"]);
});

test("blank texts", () => {
  const texts = [undefined, "", " \n", " a", "a "];
  expect(texts.map(checkNullOrWhiteSpaces)).toEqual([true, true, true, false, false]);
  // Differs from the check above only for " a": leading white space counts here, while trailing
  // white space passes both.
  expect(texts.map(checkWhiteSpaces)).toEqual([true, true, true, true, false]);
});
