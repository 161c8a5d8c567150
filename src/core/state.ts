import { useDispatch, useSelector } from "react-redux";
import type { AppDispatch, DeclaredRecords, RootState } from "../store";
import type { Of } from "./incoming";

/** An action that works: the store runs it and hands back what it returns. */
export type Thunk<Result = void> = (dispatch: AppDispatch, getState: () => RootState) => Result;

export const useAppDispatch = useDispatch.withTypes<AppDispatch>();
export const useAppSelector = useSelector.withTypes<RootState>();

/** What the server may call the type of a record, and what its declaration says that it holds. */
export type RecordType = keyof DeclaredRecords;
export type AttributesOf<Type extends RecordType> = Of<DeclaredRecords[Type]>;

export type { AppDispatch, RootState };
