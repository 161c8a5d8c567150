// Persistence of store slices across restarts.
export { isStoredOnlyHere, onlyHere } from "./onlyHere";
export { declaredSlice, type SavedForm, wholeSlice } from "./savedForm";
export { betweenSaves, STORAGE_FULL, saveAtOnce, saveStore, withRestore, withRoom } from "./savedStore";
export type { SavedSlices } from "./storedSlices";
