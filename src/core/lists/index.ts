// Lists that come from the server page by page, and the records that all lists and pages share.
export { firstRow } from "./firstRow";
export { listsReducer } from "./heldList";
export { listOf } from "./listOf";
export { recordOf, recordsReducer, sharedRecords, useRecord } from "./records";
export { type RemoteList, remoteList } from "./remoteList";
export { type ListView, useList } from "./useList";
