import { type Slice, sliceReducer } from "./sliceReducer";

/** An attempt whose answer hasn't come, or won't. */
export interface Doubt {
  /** What was sent. */
  what: string;
  /** How far the server had got before. Without it nothing can pass for the result, and the next try sends again. */
  mark?: unknown;
}

/** By the places in which the results would stand. Kept like what the user writes: the next try may come much later. */
const doubtsReducer: Slice<Readonly<Record<string, Doubt | undefined>>> = sliceReducer(
  {},
  { ANSWER_AWAITED: ({ place, doubt }: { place: string; doubt?: Doubt }) => ({ [place]: doubt }) },
);
export default doubtsReducer;

/** Notes an attempt before it is made, as the app may end at any time; without a doubt its outcome is known. */
export const answerAwaited = (place: string, doubt?: Doubt) => ({ type: "ANSWER_AWAITED", place, doubt });
