import { type Slice, sliceReducer } from "./remote/sliceReducer";
import type { RootState } from "./state";

/** From a successful sign-in until the first screen of the app stands, every screen shows that it is busy. */
const startingUpReducer: Slice<{ startingUp: boolean }> = sliceReducer(
  { startingUp: false },
  { STARTING_UP: ({ startingUp }: { startingUp: boolean }) => ({ startingUp }) },
);
export default startingUpReducer;

export const setStartingUp = (startingUp: boolean) => ({ type: "STARTING_UP", startingUp });

export const isStartingUp = (state: RootState) => state.startingUp.startingUp;
