// Slices of the store that survive a restart.
export { type SavedForm, wholeSlice } from "./savedForm";
export { type SavedSlices, saveAtOnce, saveStore, withRestore } from "./savedStore";
