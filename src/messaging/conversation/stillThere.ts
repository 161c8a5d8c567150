import { navigationRef } from "../../core/navigation";
import type { Thunk } from "../../core/state";
import { currentChannel } from "../messages/channelMessage";

/**
 * Remembers the open screen and conversation. The returned function tells whether the user is still there: check it
 * before navigating after a slow request. All conversations share one screen, so `useIsHere` can't tell them apart.
 */
export const stillThere = (): Thunk<() => boolean> => (_, getState) => {
  const place = () => `${navigationRef.currentRoute()?.key} ${currentChannel(getState())?.channelId}`;
  const before = place();
  return () => place() === before;
};
