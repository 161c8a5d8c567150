// Paginated lists, and the records that all lists and pages share.
export { listsReducer } from "./heldList";
export { listOf } from "./listOf";
export { markedAs } from "./markedAs";
export { learnBefore, newIn } from "./newIn";
export { keyOf, recordOf, recordsOfType, recordsReducer, sharedRecords, useRecord } from "./records";
export { type RemoteList, remoteList } from "./remoteList";
export { firstRow, isSettled, rowsOf } from "./rowsOf";
export { type ListView, useList } from "./useList";
