// Whether what somebody typed into a form can be right, and what to say when it can't.
export { plainContact, plainDigits, plainPostcode } from "./forms";
export { checkNullOrWhiteSpaces, checkWhiteSpaces, validate } from "./validate";
