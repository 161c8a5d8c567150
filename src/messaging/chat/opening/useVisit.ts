import { useEffect, useState } from "react";
import { useAppDispatch, useAppSelector } from "../../../core/state";
import { channelDeselected, isChannelSelected } from "../../channels/selection";

/** Numbers the visits to the chat. Used as a key: each visit starts with a fresh screen. */
export function useVisit(): number {
  const dispatch = useAppDispatch();
  const isChosen = useAppSelector(isChannelSelected);
  const [visit, setVisit] = useState({ isChosen, number: 0 });
  // Set state during rendering: an effect would first render the old screen with the new channel.
  if (isChosen !== visit.isChosen) setVisit({ isChosen, number: visit.number + (isChosen ? 1 : 0) });
  useEffect(() => {
    if (isChosen) dispatch(channelDeselected());
  }, [dispatch, isChosen]);
  return visit.number;
}
