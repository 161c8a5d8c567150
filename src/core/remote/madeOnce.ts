import { Abandoned, type MessageChoice, mayHaveArrived } from "../http/failure";
import { tellFailure } from "../messages/tellFailure";
import { briefly } from "../running/within";
import type { RootState, Thunk } from "../state";
import { answerAwaited, type Doubt } from "./doubts";

/** How to find the result of an attempt on the server. Based on ids, since the phone's clock may be wrong. */
export interface Trace<Made, Mark = number> {
  /** Where the result will appear, for example the name of a list. */
  place: string;
  /** The content. Sending the same content again counts as a retry. */
  what: string;
  /** State of the server before the attempt, such as the highest id; undefined if unknown. Rejects when offline. */
  mark: Thunk<Promise<Mark | undefined>>;
  /** Looks for a result created after `mark`. */
  since(mark: Mark): Thunk<Promise<Made | undefined>>;
}

/**
 * Idempotency: prevents duplicates when the user retries. A retry during the request joins it. After a lost response it
 * checks whether the server has the result: at once, and before each retry, even after a restart. `newIn` creates the
 * trace for results that appear in a list. `message`: error text; without it the caller shows the error.
 */
export function madeOnce<Content, Made, Mark>(
  make: (content: Content) => Thunk<Promise<Made>>,
  traceOf: (content: Content, state: RootState) => Trace<NoInfer<Made>, Mark>,
  message?: MessageChoice,
): (content: Content) => Thunk<Promise<Made>> {
  const underWay = new Map<string, Promise<Made>>();
  const attempt =
    (content: Content, { place, what, ...trace }: Trace<Made, Mark>): Thunk<Promise<Made>> =>
    async (dispatch, getState) => {
      const note = (doubt?: Doubt) => dispatch(answerAwaited(place, doubt));
      const last = getState().doubts[place];
      const doubt = last?.what === what ? last : undefined;
      // Keep the first attempt's mark, so that results of all attempts are found.
      let mark = doubt?.mark as Mark | undefined;
      const look = async () => (mark === undefined ? undefined : dispatch(trace.since(mark)));
      const earlier = await look();
      if (earlier !== undefined) {
        note();
        return earlier;
      }
      mark ??= await dispatch(trace.mark);
      const [draft, ...others] = Object.keys(getState().written.sending);
      note({ what, mark, draft: others.length === 0 ? draft : undefined });
      try {
        const made = await dispatch(make(content));
        note();
        return made;
      } catch (reason) {
        if (!mayHaveArrived(reason)) note(doubt);
        if (!mayHaveArrived(reason) || reason instanceof Abandoned) throw reason;
        // Perhaps only the response was lost. Users who change the text before they retry would send it twice.
        const made = await briefly(look()).catch(() => undefined);
        if (made === undefined) throw reason;
        note();
        return made;
      }
    };
  return (content) => (dispatch, getState) => {
    const trace = traceOf(content, getState());
    const key = JSON.stringify([trace.place, trace.what]);
    const begin = async () => {
      try {
        return await dispatch(attempt(content, trace));
      } catch (reason) {
        if (message) dispatch(tellFailure(reason, message));
        throw reason;
      } finally {
        underWay.delete(key);
      }
    };
    const making = underWay.get(key) ?? begin();
    underWay.set(key, making);
    return making;
  };
}
