import { useDeferredValue } from "react";
import { shallowEqual } from "react-redux";
import { isCertificateComing } from "../../achievements/data";
import { Container } from "../../components";
import type { RootState } from "../../core/state";
import { useAppSelector } from "../../core/state";
import { useLanguage } from "../../core/texts";
import { getChannelsName } from "../channels/channelItems";
import { currentChannel } from "../messages/channelMessage";
import type { ChannelItem } from "../records";
import { Conversation } from "./Conversation";
import { ChannelRemoved } from "./notices/ChannelRemoved";
import { useVisit } from "./opening/useVisit";
import { useWayHome } from "./opening/useWayHome";

/** The user's channels are loaded, and the open channel is no longer among them. */
function isRemoved(state: RootState): boolean {
  const open = currentChannel(state)?.channelId;
  const channels = state.channelsUser.fetching ? null : getChannelsName(state);
  return open !== undefined && channels?.some(({ channelId }) => channelId === open) === false;
}

/** The open channel without its messages, so that a new message doesn't re-render the whole screen. */
function openChannelItem(state: RootState): ChannelItem | undefined {
  const { messages, ...channel } = currentChannel(state) ?? {};
  return "channelId" in channel ? channel : undefined;
}

export function MessageScreen() {
  useLanguage();
  useWayHome();
  const visit = useVisit();
  const channel = useAppSelector(openChannelItem, shallowEqual);
  const removed = useAppSelector(isRemoved);
  const wanted = channel && !removed ? `${channel.channelId} ${visit}` : "";
  // Deferred rendering keeps the closing drawer's animation smooth and the screen responsive.
  const drawn = useDeferredValue(wanted, "");
  return (
    <Container fetching={useAppSelector(isCertificateComing)}>
      {removed && <ChannelRemoved />}
      {channel && drawn !== "" && drawn === wanted && <Conversation key={drawn} channel={channel} />}
    </Container>
  );
}
