import type { Slice } from "./remote/sliceReducer";

/**
 * One user's time in one project: a new object after every reset of the store. What was asked for during an
 * earlier stay must not come to light in this one.
 */
const stayReducer: Slice<object> = (stay = {}) => stay;
export default stayReducer;
