// Things that run: one at a time, once for each reply, and before the user leaves.
export { beforeLeaving, finishWork, heardBeforeSwitch } from "./beforeLeaving";
export { fewAtOnce } from "./fewAtOnce";
export { useNewPayload } from "./useNewPayload";
export { useSingleRun } from "./useSingleRun";
export { briefly, pause, within } from "./within";
