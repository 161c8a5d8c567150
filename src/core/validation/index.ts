// Form validation and its error texts.
export { plainContact, plainDigits, plainPostcode } from "./forms";
export { checkNullOrWhiteSpaces, checkWhiteSpaces, validate } from "./validate";
