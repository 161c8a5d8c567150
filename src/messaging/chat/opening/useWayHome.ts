import { useEffect } from "react";
import { useOnFocusedScreen } from "../../../core/navigation";
import { goHome, membership } from "../../../core/project";
import { type RootState, useAppDispatch, useAppSelector } from "../../../core/state";
import { currentChannel } from "../../messages/channelMessage";

/** Signing out and going to another project lead on by themselves. */
const nothingIsOpen = (state: RootState) => !currentChannel(state) && membership(state) !== undefined;

/** Nobody stands before an empty chat: who steps back to where a conversation was left goes home. */
export function useWayHome() {
  const dispatch = useAppDispatch();
  const isFocused = useOnFocusedScreen();
  const isEmpty = useAppSelector(nothingIsOpen);
  useEffect(() => {
    if (isFocused && isEmpty) dispatch(goHome(undefined, { anew: false }));
  }, [dispatch, isFocused, isEmpty]);
}
