import type { Thunk } from "../state";
import { within } from "./within";

type Work = Thunk<unknown>;
const everywhere = new Set<Work>();
const betweenProjects = new Set<Work>();
const longestWait = 5;

/**
 * Registers work that needs the current session and project. Sign-out and project switch wait for it, up to a timeout.
 * Returns a function that cancels it. `onlySwitch`: skipped at sign-out.
 */
export function beforeLeaving(work: Work, { onlySwitch = false } = {}): () => void {
  const works = onlySwitch ? betweenProjects : everywhere;
  works.add(work);
  return () => void works.delete(work);
}

/** Delays a sign-out and a project switch until the request has finished, so that its result is known. */
export function heardBeforeLeaving<Result>(sending: Promise<Result>): Promise<Result> {
  const settled = sending.then(
    () => undefined,
    () => undefined,
  );
  settled.then(beforeLeaving(() => settled));
  return sending;
}

/** Await this before a sign-out or a project switch. Never rejects. */
export const finishWork =
  ({ isSwitch = false } = {}): Thunk<Promise<void>> =>
  async (dispatch) => {
    const works = [...everywhere, ...(isSwitch ? betweenProjects : [])];
    await within(longestWait, Promise.allSettled(works.map(async (work) => dispatch(work))));
  };
