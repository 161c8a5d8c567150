// Runtime validation of all data from outside, so that the rest of the code can trust its types.
export { cleaned, declareRecords } from "./cleaned";
export {
  type Check,
  type Declared,
  dictionary,
  either,
  flag,
  isRecord,
  jsonKind,
  list,
  needed,
  number,
  type Of,
  oneOf,
  orNull,
  record,
  text,
  time,
} from "./declared";
