import { expect, test } from "vitest";
import type { RecordDocument } from "../http";
import { type Reducers, remoteAction, remoteCases, sliceReducer } from ".";

interface TidesState {
  fetching: boolean;
  tide: RecordDocument | null;
}
const call = async () => ({ status: 200, headers: {}, data: {} as RecordDocument });

test("a document goes into the member that its action names, which the slice must have", () => {
  const getTide = remoteAction("GET_TIDE", { call, payload: "tide" });
  const misspelt = remoteAction("GET_TIDE", { call, payload: "tied" });
  const silent = remoteAction("TURN_TIDE", { call });
  const { tides }: Reducers<{ tides: TidesState }> = {
    tides: sliceReducer({ fetching: true, tide: null }, { ...remoteCases(getTide), ...remoteCases(silent) }),
  };
  const tide: RecordDocument = { data: { id: "1" } };
  expect(tides(undefined, { type: "GET_TIDE_SUCCESS", tide })).toEqual({ fetching: false, tide });

  // @ts-expect-error: the slice has no such member
  sliceReducer<TidesState>({ fetching: false, tide: null }, { ...remoteCases(misspelt) });
});
