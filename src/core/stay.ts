import type { Slice } from "./remote/sliceReducer";

/**
 * Identifies one user's time in one project: each reset of the store creates a new object. Compare it to detect replies
 * to requests from before a sign-out or a project switch.
 */
const stayReducer: Slice<object> = (stay = {}) => stay;
export default stayReducer;
