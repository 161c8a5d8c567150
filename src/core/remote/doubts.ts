import { type Slice, sliceReducer } from "./sliceReducer";

/** An attempt whose outcome is unknown: no response yet, or the response was lost. */
export interface Doubt {
  /** The content that was sent. */
  what: string;
  /**
   * State of the server before the attempt, such as the highest id. Without it the result can't be recognised, so a
   * retry sends again.
   */
  mark?: unknown;
  /** Name of the draft that was being sent. */
  draft?: string;
}

/** Attempts by the place where their results would appear. Persisted, since the retry may come after a restart. */
const doubtsReducer: Slice<Readonly<Record<string, Doubt | undefined>>> = sliceReducer(
  {},
  {
    ANSWER_AWAITED: ({ place, doubt }: { place: string; doubt?: Doubt }) => ({ [place]: doubt }),
    // Equal words that are written after a draft was given up are meant anew: not a retry.
    WRITTEN_DISCARDED({ name, isGivenUp }: { name: string; isGivenUp: boolean }, doubts) {
      const ended = Object.entries(doubts).filter(([, doubt]) => isGivenUp && doubt?.draft === name);
      return Object.fromEntries(ended.map(([place]) => [place, undefined]));
    },
  },
);
export default doubtsReducer;

/** Call before sending, as the app can be killed at any time. Without `doubt`: the outcome is known. */
export const answerAwaited = (place: string, doubt?: Doubt) => ({ type: "ANSWER_AWAITED", place, doubt });
