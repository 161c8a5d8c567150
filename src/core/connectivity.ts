import type { ConnectivityRecord } from "../platform/connectivity";
import { type Slice, sliceReducer } from "./remote/sliceReducer";
import type { RootState, Thunk } from "./state";

interface Connectivity {
  isConnected: ConnectivityRecord;
}

/** The last connectivity report. Online until told otherwise. */
const checkNetworkReducer: Slice<Connectivity> = sliceReducer(
  { isConnected: { isConnected: true } },
  {
    IS_CONNECTED: ({ networkState }: { networkState: ConnectivityRecord }) => ({ isConnected: networkState }),
  },
);
export default checkNetworkReducer;

export const checkNetwork =
  (networkState: ConnectivityRecord): Thunk<Promise<ConnectivityRecord>> =>
  async (dispatch) => {
    dispatch({ type: "IS_CONNECTED", networkState });
    return networkState;
  };

/** Only a report that says so counts as online; "not known yet" does not. */
export const isOnline = (state: Pick<RootState, "checkNetwork">) =>
  state.checkNetwork.isConnected?.isConnected === true;
