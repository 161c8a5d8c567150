import { useCallback, useEffect } from "react";
import { useAppDispatch, useAppSelector } from "../../core/state";
import { expertSettings, getAskGraduateDetail } from "./expertSettings";

/** The project's settings for its experts. Usually the previous screen has loaded them. */
export function useExperts() {
  const dispatch = useAppDispatch();
  const settings = useAppSelector(expertSettings);
  const { fetching, error } = useAppSelector((state) => state.askGraduateCardReducer);
  const load = useCallback(() => void dispatch(getAskGraduateDetail()), [dispatch]);
  const isMissing = settings === null;
  useEffect(() => {
    if (isMissing) load();
  }, [isMissing, load]);
  return { settings, isLoading: fetching || !error, load };
}
