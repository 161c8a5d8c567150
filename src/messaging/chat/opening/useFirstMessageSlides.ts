import { useEffect, useRef } from "react";
import { navigationRef, useOnFocusedScreen } from "../../../core/navigation";
import { isMentee, membership, projectFlag, userId } from "../../../core/project";
import { type RootState, useAppDispatch, useAppSelector } from "../../../core/state";
import { closeChannel } from "../../conversation/openChannel";
import { currentChannel } from "../../messages/channelMessage";

/** A mentee of an automated project has written for the first time, and hasn't seen what that leads to. */
function hasJustBegun(state: RootState): boolean {
  const channel = currentChannel(state);
  if (!channel || channel.channelType === "support") return false;
  if (membership(state)?.attributes?.automation_dashboard_slides !== true) return false;
  if (!projectFlag("automation_enabled")(state) || !isMentee(state)) return false;
  const viewer = userId(state);
  return channel.messages.filter(({ user_id }) => String(user_id) === viewer).length === 1;
}

/** Leads to the slides that explain the dashboard; once, should the server still think they weren't seen. */
export function useFirstMessageSlides() {
  const dispatch = useAppDispatch();
  const isFocused = useOnFocusedScreen();
  const begun = useAppSelector(hasJustBegun);
  const isShown = useRef(false);
  useEffect(() => {
    if (!begun || !isFocused || isShown.current) return;
    isShown.current = true;
    const afterwards = () => navigationRef.navigate("DashboardSliderStack");
    dispatch(closeChannel({ drawerIndex: 0, afterwards }));
  }, [dispatch, begun, isFocused]);
}
