// Remote actions (requests to the server) and the slices that hold their replies.
export { answerAwaited } from "./doubts";
export { madeOnce, type Trace } from "./madeOnce";
export { mayBeIgnored } from "./mayBeIgnored";
export { type Given, remoteAction, stillNew, type Tools } from "./remoteAction";
export { type RemoteState, remoteCases, remoteReducer } from "./remoteReducer";
export { type Action, type Reducers, type Slice, sliceReducer } from "./sliceReducer";
