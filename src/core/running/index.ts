// Control of async work: one at a time, a few in parallel, with a timeout, or before a sign-out.
export { beforeLeaving, finishWork, heardBeforeLeaving } from "./beforeLeaving";
export { fewAtOnce } from "./fewAtOnce";
export { useNewPayload } from "./useNewPayload";
export { useSingleRun } from "./useSingleRun";
export { briefly, pause, within } from "./within";
