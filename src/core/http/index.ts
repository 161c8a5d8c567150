// REST client, JSON:API documents and failures.
export { ApiClient, type Reply } from "./ApiClient";
export {
  Abandoned,
  errorEntries,
  type Failure,
  firstDetail,
  firstTitle,
  isFailure,
  isNoReply,
  type MessageChoice,
  mayHaveArrived,
  noReply,
  secondOrFirstTitle,
  titleGiven,
  unusable,
} from "./failure";
export {
  type Document,
  firstRecord,
  included,
  includedRecord,
  isEmptyList,
  type ListDocument,
  type RecordDocument,
  type RequestBody,
  type Resource,
  type ResourceLink,
  recordCount,
  relatedId,
  requestBody,
  withAttributes,
  withRecord,
} from "./jsonApi";
export { withPatience } from "./withPatience";
