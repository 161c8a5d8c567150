import { navigationRef } from "../../core/navigation";
import type { Thunk } from "../../core/state";
import { currentChannel } from "../messages/channelMessage";

/**
 * Remembers the project, the open screen and the conversation. The returned function tells whether the user is still there: check it
 * before navigating after a slow request. All conversations share one screen, so `useIsHere` can't tell them apart.
 */
export const stillThere = (): Thunk<() => boolean> => (_, getState) => {
  const { stay } = getState();
  const place = () => `${navigationRef.currentRoute()?.key} ${currentChannel(getState())?.channelId}`;
  const before = place();
  return () => getState().stay === stay && place() === before;
};

/**
 * Remembers the open conversation. The returned function tells whether another one has been opened since: what is being
 * written there must not continue elsewhere.
 */
export const anotherOpened = (): Thunk<() => boolean> => (_, getState) => {
  const open = () => currentChannel(getState())?.channelId;
  const before = open();
  return () => open() !== undefined && open() !== before;
};
