import { useCallback } from "react";
import { resetStackAndNavigate, useOnVisit } from "../../core/navigation";
import { type Thunk, useAppDispatch } from "../../core/state";
import { farewellPlace } from "../../goals/data";
import { isAtHome } from "./isAtHome";

const resume = (): Thunk<Promise<void>> => async (dispatch) => {
  const page = await dispatch(farewellPlace());
  if (page && isAtHome()) resetStackAndNavigate(page);
};

/** Takes a mentee back to an unfinished farewell. */
export function useFarewell() {
  const dispatch = useAppDispatch();
  useOnVisit(useCallback(() => void dispatch(resume()), [dispatch]));
}
