import { type MessageChoice, mayHaveArrived } from "../http/failure";
import { tellFailure } from "../messages/tellFailure";
import type { RootState, Thunk } from "../state";
import { answerAwaited, type Doubt } from "./doubts";

/** How the result of an attempt is told from what was there before: by ids, never by the phone's clock. */
export interface Trace<Made, Mark = number> {
  /** Where the result will stand. */
  place: string;
  /** What is sent there. The same again is another try. */
  what: string;
  /** How far the server has got by now; nothing where that can't be learnt. Rejects without a connection. */
  mark: Thunk<Promise<Mark | undefined>>;
  /** The result, if it has come since then. */
  since(mark: Mark): Thunk<Promise<Made | undefined>>;
}

/**
 * Idempotency for what must not be there twice. Whoever sends the same content again before the answer has come waits
 * for that answer. When it was lost, the next try first looks whether the server has it by now, also after the app has
 * ended. `newIn` makes the trace of what will stand in a list. `message`: how the user hears that looking has failed,
 * unless the caller says it.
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
      // With the first of several marks none of these attempts is missed.
      let mark = doubt?.mark as Mark | undefined;
      try {
        const made = mark === undefined ? undefined : await dispatch(trace.since(mark));
        if (made !== undefined) {
          note();
          return made;
        }
        mark ??= await dispatch(trace.mark);
      } catch (reason) {
        if (message) dispatch(tellFailure(reason, message));
        throw reason;
      }
      note({ what, mark });
      try {
        const made = await dispatch(make(content));
        note();
        return made;
      } catch (reason) {
        if (!mayHaveArrived(reason)) note(doubt);
        throw reason;
      }
    };
  return (content) => (dispatch, getState) => {
    const trace = traceOf(content, getState());
    const key = JSON.stringify([trace.place, trace.what]);
    const making = underWay.get(key) ?? dispatch(attempt(content, trace)).finally(() => underWay.delete(key));
    underWay.set(key, making);
    return making;
  };
}
