import type { Thunk } from "../state";
import { pause } from "./within";

type Work = Thunk<unknown>;
const everywhere = new Set<Work>();
const betweenProjects = new Set<Work>();
const longestWait = 5;
const refused = Symbol("refused");

/**
 * Registers work that needs the current session and project. Sign-out and project switch wait for it, up to a timeout.
 * Returns a function that cancels it. `onlySwitch`: runs only when it is certain that another project opens.
 */
export function beforeLeaving(work: Work, { onlySwitch = false } = {}): () => void {
  const works = onlySwitch ? betweenProjects : everywhere;
  works.add(work);
  return () => void works.delete(work);
}

/**
 * Delays a sign-out and a project switch until a request, or a chain of them, has finished, so that its result is
 * known. `showsRefusal`: the caller shows a failure in a dialog of its own.
 */
export function heardBeforeLeaving<Result>(
  sending: Promise<Result>,
  { showsRefusal = false } = {},
): Promise<Result> {
  const settled = sending.then(
    () => undefined,
    () => showsRefusal && refused,
  );
  settled.then(beforeLeaving(() => settled));
  return sending;
}

/**
 * Await this before a sign-out or a project switch. Never rejects. `isRefusalShown`: something failed meanwhile, and a
 * dialog says so.
 */
export const finishWork =
  ({ isSwitch = false } = {}): Thunk<Promise<{ isRefusalShown: boolean }>> =>
  async (dispatch, getState) => {
    const before = getState().errorHandler;
    const results: unknown[] = [];
    const timeIsUp = pause(longestWait);
    const finish = (works: Iterable<Work>) =>
      Promise.race([
        timeIsUp,
        Promise.allSettled(Array.from(works, async (work) => results.push(await dispatch(work)))),
      ]);
    await finish(everywhere);
    const told = getState().errorHandler;
    // Messages with a title are notices, such as "Success".
    const isRefusalShown = results.includes(refused) || (told !== before && !!told.error && !told.title);
    if (isSwitch && !isRefusalShown) await finish(betweenProjects);
    return { isRefusalShown };
  };
