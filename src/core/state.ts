import { useDispatch, useSelector } from "react-redux";
import type { AppDispatch, DeclaredRecords, RootState } from "../store";
import type { Of } from "./incoming";

/** Redux thunk. `dispatch` returns its result. */
export type Thunk<Result = void> = (dispatch: AppDispatch, getState: () => RootState) => Result;

export const useAppDispatch = useDispatch.withTypes<AppDispatch>();
export const useAppSelector = useSelector.withTypes<RootState>();

/** Record types as the server names them. Features add theirs to `DeclaredRecords`. */
export type RecordType = keyof DeclaredRecords;
export type AttributesOf<Type extends RecordType> = Of<DeclaredRecords[Type]>;

export type { AppDispatch, RootState };
