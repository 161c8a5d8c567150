// Slices of the store that survive a restart.
export { isStoredOnlyHere, onlyHere } from "./onlyHere";
export { declaredSlice, type SavedForm, wholeSlice } from "./savedForm";
export { betweenSaves, makeRoom, STORAGE_FULL, saveAtOnce, saveStore, withRestore } from "./savedStore";
export type { SavedSlices } from "./storedSlices";
