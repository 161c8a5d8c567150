import { useEffect } from "react";
import { useOnFocusedScreen } from "../../../core/navigation";
import { goHome, membership } from "../../../core/project";
import { type RootState, useAppDispatch, useAppSelector } from "../../../core/state";
import { currentChannel } from "../../messages/channelMessage";

/** Without a membership, the user is signing out or switching projects, and both navigate by themselves. */
const nothingIsOpen = (state: RootState) => !currentChannel(state) && membership(state) !== undefined;

/** Going back to a chat whose channel was closed would show an empty screen: go to the home screen instead. */
export function useWayHome() {
  const dispatch = useAppDispatch();
  const isFocused = useOnFocusedScreen();
  const isEmpty = useAppSelector(nothingIsOpen);
  useEffect(() => {
    if (isFocused && isEmpty) dispatch(goHome(undefined, { anew: false }));
  }, [dispatch, isFocused, isEmpty]);
}
