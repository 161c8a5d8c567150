import { useEffect, useState } from "react";
import { useAppDispatch, useAppSelector } from "../../../core/state";
import { channelDeselected, isChannelSelected } from "../../channels/selection";

/** Counts how often somebody has led the user into the chat: each visit begins with a fresh screen. */
export function useVisit(): number {
  const dispatch = useAppDispatch();
  const isChosen = useAppSelector(isChannelSelected);
  const [visit, setVisit] = useState({ isChosen, number: 0 });
  // While drawing, so that the old screen isn't drawn with the new channel first.
  if (isChosen !== visit.isChosen) setVisit({ isChosen, number: visit.number + (isChosen ? 1 : 0) });
  useEffect(() => {
    if (isChosen) dispatch(channelDeselected());
  }, [dispatch, isChosen]);
  return visit.number;
}
