import { useEffect } from "react";
import { navigationRef, useOnFocusedScreen } from "../../../core/navigation";
import { isMentee, membership, projectFlag, userId } from "../../../core/project";
import { type RootState, type Thunk, useAppDispatch, useAppSelector } from "../../../core/state";
import { deviceStorage } from "../../../core/storage";
import { closeChannel } from "../../conversation/openChannel";
import { currentChannel } from "../../messages/channelMessage";

/** A mentee of an automated project has just written their first message and hasn't seen the slides. */
function hasJustBegun(state: RootState): boolean {
  const channel = currentChannel(state);
  if (!channel || channel.channelType === "support") return false;
  if (membership(state)?.attributes?.automation_dashboard_slides !== true) return false;
  if (!projectFlag("automation_enabled")(state) || !isMentee(state)) return false;
  const viewer = userId(state);
  // Automatic messages, such as those about calls, also carry a user's id.
  const written = channel.messages.filter(({ automated }) => !automated);
  return written.filter(({ user_id }) => String(user_id) === viewer).length === 1;
}

/** Shown once per membership. Remembered on the device, because the server may miss that the slides were shown. */
const offerSlides = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  const id = membership(getState())?.id;
  const offered = (await deviceStorage.read("FIRST_MESSAGE_SLIDES")) ?? [];
  if (!id || offered.includes(id)) return;
  await deviceStorage.write("FIRST_MESSAGE_SLIDES", [...offered, id]);
  const afterwards = () => navigationRef.navigate("DashboardSliderStack");
  dispatch(closeChannel({ drawerIndex: 0, afterwards }));
};

/**
 * Opens the slides that explain the dashboard. A component of its own, so that its state doesn't re-render the chat.
 */
export function FirstMessageSlides() {
  const dispatch = useAppDispatch();
  const isFocused = useOnFocusedScreen();
  const begun = useAppSelector(hasJustBegun);
  useEffect(() => {
    if (begun && isFocused) dispatch(offerSlides());
  }, [dispatch, begun, isFocused]);
  return null;
}
