/** Accepts sam.lee@example.org, "sam lee"@example.org and sam@[127.0.0.1]. */
const email =
  /^([^<>()[\]\\.,;:\s@"]+(\.[^<>()[\]\\.,;:\s@"]+)*|".+")@(\[\d{1,3}\.\d{1,3}\.\d{1,3}\.\d{1,3}\]|([a-z\d-]+\.)+[a-z]{2,})$/i;

const ukPhone = /^(\+44\d{10}|\(?0\d{4}\)?\d{6})$/;

/** Pattern published by the UK government. */
const ukPostcode =
  /^(GIR *0AA|[A-PR-UWYZ](\d{1,2}|[A-HK-Y]\d{1,2}|\d[A-HJKSTUW]|[A-HK-Y]\d[ABEHMNPRVWXY]) *\d[ABD-HJLNP-UW-Z]{2})$/i;

/** Converts Arabic and Urdu digits, and removes invisible direction marks that come with pasted numbers. */
export const plainDigits = (text: string) =>
  text
    .replace(/[\u061c\u200e\u200f\u202a-\u202e\u2066-\u2069]/g, "")
    .replace(/[٠-٩۰-۹]/g, (digit) => String(digit.charCodeAt(0) & 15));

export const isEmail = (value: string) => email.test(plainDigits(value));
export const isUkPhone = (value: string) => ukPhone.test(withoutBlanks(value));
export const isUkPostcode = (value: string) => ukPostcode.test(withoutBlanks(value));

const withoutBlanks = (text: string) => plainDigits(text).replace(/\s/g, "");

/** Normalises an e-mail address or phone number in the way the server compares them. */
export const plainContact = (text: string) =>
  isUkPhone(text) ? withoutBlanks(text) : plainDigits(text).trim();
export const plainPostcode = (text: string) => withoutBlanks(text).replace(/.{3}$/, " $&");
