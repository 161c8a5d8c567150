import { combineReducers, configureStore, type ThunkDispatch } from "@reduxjs/toolkit";
import { accountsRecords, accountsReducers, signOutUnasked } from "./accounts/data";
import { achievementsRecords, achievementsReducers } from "./achievements/data";
import { activitiesRecords } from "./activities/data";
import { callsRecords, callsReducers } from "./calls/data";
import { communityRecords } from "./community/data";
import uploadAttachments from "./core/attachments";
import checkNetwork from "./core/connectivity";
import { declareRecords } from "./core/incoming";
import { listsReducer, recordsReducer } from "./core/lists";
import menteeMentorReducer from "./core/menteeMentor";
import errorHandler from "./core/messages/errorHandler";
import { onlyHere, type SavedSlices, saveStore, wholeSlice, withRestore } from "./core/persistence";
import getProjects from "./core/project/projects";
import getUserDetail from "./core/project/projectUser";
import { projectRecords } from "./core/project/records";
import getSelectedProjectReducer from "./core/project/selectedProject";
import profile from "./core/project/userProfile";
import type { Action } from "./core/remote";
import doubts from "./core/remote/doubts";
import { beforeLeaving } from "./core/running";
import { whenAccessIsLost } from "./core/session/lossOfAccess";
import userSignInInfoReducer, { savedSignIn } from "./core/session/rememberedSignIn";
import { sessionRecords } from "./core/session/signInDocument";
import stay from "./core/stay";
import written, { savedWritten } from "./core/written";
import { goalsRecords, goalsReducers } from "./goals/data";
import { knowledgeRecords, knowledgeReducers } from "./knowledge/data";
import { landingRecords, landingReducers } from "./landing/data";
import { matchingRecords, matchingReducers } from "./matching/data";
import {
  messagingRecords,
  messagingReducers,
  savedChannelItems,
  savedMessages,
  savedOutbox,
  socketLeaveChannel,
} from "./messaging/data";
import { profileRecords } from "./profile/data";
import { shellRecords, shellReducers } from "./shell/data";

const declaredRecords = {
  ...accountsRecords,
  ...achievementsRecords,
  ...activitiesRecords,
  ...callsRecords,
  ...communityRecords,
  ...goalsRecords,
  ...knowledgeRecords,
  ...landingRecords,
  ...matchingRecords,
  ...messagingRecords,
  ...profileRecords,
  ...projectRecords,
  ...sessionRecords,
  ...shellRecords,
};
export type DeclaredRecords = typeof declaredRecords;
declareRecords(declaredRecords);

whenAccessIsLost(signOutUnasked);
beforeLeaving(socketLeaveChannel(), { onlySwitch: true });

const slices = combineReducers({
  checkNetwork,
  doubts,
  errorHandler,
  getProjects,
  getSelectedProjectReducer,
  getUserDetail,
  lists: listsReducer,
  menteeMentorReducer,
  profile,
  records: recordsReducer,
  stay,
  uploadAttachments,
  userSignInInfoReducer,
  written,
  ...accountsReducers,
  ...messagingReducers,
  ...landingReducers,
  ...matchingReducers,
  ...callsReducers,
  ...goalsReducers,
  ...achievementsReducers,
  ...knowledgeReducers,
  ...shellReducers,
});

export type RootState = ReturnType<typeof slices>;
export type AppDispatch = ThunkDispatch<RootState, undefined, Action>;

/**
 * Signing out and switching projects reset the store. Slices in `onlyHere` survive a switch, and a sign-out that keeps
 * unsent texts.
 */
export function AppReducer(state: RootState | undefined, action: Action): RootState {
  if (action.type !== "LOGOUT_SUCCESS" && action.type !== "SWITCH_PROJECT") return slices(state, action);
  const isKept = state && (action.type === "SWITCH_PROJECT" || action.keepsWritten);
  const kept = isKept ? Object.fromEntries(onlyHere.map((slice) => [slice, state[slice]])) : {};
  return slices(kept as unknown as RootState, action);
}

const savedSlices = (): SavedSlices => ({
  doubts: wholeSlice,
  offlineMessageToSend: savedOutbox,
  written: savedWritten,
  // Deleted in this order when storage is full. The app needs the last ones to open offline.
  channelMessage: savedMessages(),
  typeformMenteeDataReducer: wholeSlice,
  getchannels: wholeSlice,
  displayChannelItemsReducer: savedChannelItems,
  channelsUser: wholeSlice,
  getSelectedProjectReducer: wholeSlice,
  getProjects: wholeSlice,
  getUserDetail: wholeSlice,
  checkNetwork: wholeSlice,
  userSignInInfoReducer: savedSignIn,
});

interface StoreOptions {
  /** Resolves before the persisted state is restored. */
  after?: Promise<unknown>;
  onSaveFailure?: () => void;
}

/** The app has a single store; each test creates its own. */
export function createStore({ after, onSaveFailure }: StoreOptions = {}) {
  const store = configureStore({
    reducer: withRestore(AppReducer),
    // Disabled for speed: these checks traverse the whole state, with thousands of records, on each action.
    middleware: (defaults) => defaults({ serializableCheck: false, immutableCheck: false }),
    devTools: __DEV__,
  });
  return { store, persistor: saveStore(store, savedSlices(), { after, onFailure: onSaveFailure }) };
}
