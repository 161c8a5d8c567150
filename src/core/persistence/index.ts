// Slices of the store that survive a restart.
export { isStoredOnlyHere, onlyHere } from "./onlyHere";
export { declaredSlice, type SavedForm, wholeSlice } from "./savedForm";
export { type SavedSlices, saveAtOnce, saveStore, withRestore } from "./savedStore";
