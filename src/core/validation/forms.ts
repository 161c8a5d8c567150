/** An address like sam.lee@example.org, "sam lee"@example.org or sam@[127.0.0.1]. */
const email =
  /^([^<>()[\]\\.,;:\s@"]+(\.[^<>()[\]\\.,;:\s@"]+)*|".+")@(\[\d{1,3}\.\d{1,3}\.\d{1,3}\.\d{1,3}\]|([a-z\d-]+\.)+[a-z]{2,})$/i;

const ukPhone = /^(\+44\d{10}|\(?0\d{4}\)?\d{6})$/;

/** The UK government's published pattern. */
const ukPostcode =
  /^(GIR *0AA|[A-PR-UWYZ](\d{1,2}|[A-HK-Y]\d{1,2}|\d[A-HJKSTUW]|[A-HK-Y]\d[ABEHMNPRVWXY]) *\d[ABD-HJLNP-UW-Z]{2})$/i;

/** Arabic and Urdu keyboards have digits of their own, and pasted numbers bring invisible marks of direction along. */
export const plainDigits = (text: string) =>
  text
    .replace(/[\u061c\u200e\u200f\u202a-\u202e\u2066-\u2069]/g, "")
    .replace(/[٠-٩۰-۹]/g, (digit) => String(digit.charCodeAt(0) & 15));

export const isEmail = (value: string) => email.test(plainDigits(value));
export const isUkPhone = (value: string) => ukPhone.test(withoutBlanks(value));
export const isUkPostcode = (value: string) => ukPostcode.test(withoutBlanks(value));

/** People and their phones write numbers in groups. */
const withoutBlanks = (text: string) => plainDigits(text).replace(/\s/g, "");

/** An e-mail address or phone number as the server compares it. */
export const plainContact = (text: string) =>
  isUkPhone(text) ? withoutBlanks(text) : plainDigits(text).trim();
/** "cf101aa" becomes "cf10 1aa". */
export const plainPostcode = (text: string) => withoutBlanks(text).replace(/.{3}$/, " $&");
