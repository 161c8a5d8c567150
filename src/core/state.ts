import { useDispatch, useSelector } from "react-redux";
import type { AppDispatch, RootState } from "../store";

/** An action that works: the store runs it and hands back what it returns. */
export type Thunk<Result = void> = (dispatch: AppDispatch, getState: () => RootState) => Result;

export const useAppDispatch = useDispatch.withTypes<AppDispatch>();
export const useAppSelector = useSelector.withTypes<RootState>();

export type { AppDispatch, RootState };
