// Formatting of values for display: fonts, dates and times, sizes, words.
export {
  formatChannelDate,
  formatDate,
  formatLocalDate,
  formatTimestampForLastActive,
  type Moment,
  parseTime,
} from "./dates";
export { fetchErrorMessage } from "./fetchErrorMessage";
export { fontMaker } from "./fontMaker";
export { WelshDate } from "./WelshDate";
export {
  bilingualLabel,
  bytesConverter,
  capitalizeFirstLetter,
  characters,
  escaped,
  firstWord,
  getRandomNumber,
  roleName,
  translations,
} from "./words";
