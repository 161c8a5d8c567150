/*
 * Gives a screen one member's record along with the state of its loading, and asks for the data at
 * each visit.
 */
import { useCallback } from "react";
import type { Resource } from "../../core/http";
import { useList } from "../../core/lists";
import { useOnVisit } from "../../core/navigation";
import { useAppDispatch } from "../../core/state";
import type { DashboardDetails } from "../records";
import { getDashboardDetails } from "./dashboardDetails";

/**
 * One shared object, so that effects which depend on the record don't run again at each render.
 */
const nothingDone: Resource<DashboardDetails> = { attributes: {} };

/** A member's progress, reloaded at each visit. Members without a record have no progress yet. */
export function useDashboard(id: string) {
  const dispatch = useAppDispatch();
  const { rows, isKnown, load, failure, reload } = useList(getDashboardDetails, id);
  useOnVisit(useCallback(() => void dispatch(getDashboardDetails.open(id)), [dispatch, id]));
  // Undefined only while it isn't known whether there is a row. `Dashboard` then shows
  // placeholders or the retry line.
  const record = rows[0] ?? (isKnown ? nothingDone : undefined);
  return { record, isLoading: load !== null, failure, reload };
}
