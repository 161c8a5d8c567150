import type { ConnectivityRecord } from "../platform/connectivity";
import { repeatReads } from "./http/readsUnderWay";
import { type Slice, sliceReducer } from "./remote/sliceReducer";
import type { RootState, Thunk } from "./state";

interface Connectivity {
  isConnected: ConnectivityRecord;
}

/** Assumes online until the phone has reported its first state. */
const checkNetworkReducer: Slice<Connectivity> = sliceReducer(
  { isConnected: { isConnected: true } },
  {
    IS_CONNECTED: ({ networkState }: { networkState: ConnectivityRecord }) => ({ isConnected: networkState }),
  },
);
export default checkNetworkReducer;

/** Online again, or moved from Wi-Fi to mobile data: connections from before are dead. */
const isNewNetwork = (before: ConnectivityRecord | null, now: ConnectivityRecord) =>
  now.isConnected === true &&
  before !== null &&
  (before.isConnected !== true || (before.type !== undefined && before.type !== now.type));

export const checkNetwork =
  (networkState: ConnectivityRecord): Thunk<Promise<ConnectivityRecord>> =>
  async (dispatch, getState) => {
    // First, so that what the screens then request isn't repeated.
    if (isNewNetwork(getState().checkNetwork.isConnected, networkState)) repeatReads();
    dispatch({ type: "IS_CONNECTED", networkState });
    return networkState;
  };

/** `isConnected` is null while the phone doesn't know yet, which doesn't count as online. */
export const isOnline = (state: Pick<RootState, "checkNetwork">) =>
  state.checkNetwork.isConnected?.isConnected === true;
