import type { Thunk } from "../state";
import { within } from "./within";

type Work = Thunk<unknown>;
const everywhere = new Set<Work>();
const betweenProjects = new Set<Work>();
const longestWait = 5;

/**
 * What must still be done while the user is signed in to this project: it runs before a sign-out and before a
 * switch to another project, which wait for it a little. Gives the way to call it off. `onlySwitch`: a sign-out,
 * which can fail and leave the user where he was, passes it by.
 */
export function beforeLeaving(work: Work, { onlySwitch = false } = {}): () => void {
  const works = onlySwitch ? betweenProjects : everywhere;
  works.add(work);
  return () => void works.delete(work);
}

/** For what is being sent: a switch waits for it, so that its sender hears what became of it. */
export function heardBeforeSwitch<Result>(sending: Promise<Result>): Promise<Result> {
  const settled = sending.then(
    () => undefined,
    () => undefined,
  );
  settled.then(beforeLeaving(() => settled, { onlySwitch: true }));
  return sending;
}

/** To be awaited by whoever ends the user's time in the project. Never rejects. */
export const finishWork =
  ({ isSwitch = false } = {}): Thunk<Promise<void>> =>
  async (dispatch) => {
    const works = [...everywhere, ...(isSwitch ? betweenProjects : [])];
    await within(longestWait, Promise.allSettled(works.map(async (work) => dispatch(work))));
  };
