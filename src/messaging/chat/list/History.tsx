import { memo, type Ref } from "react";
import { StyleSheet, View } from "react-native";
import { BusyView, FailedView, OfflineView, space, useLargeLetters } from "../../../components";
import { isOnline } from "../../../core/connectivity";
import type { RootState } from "../../../core/state";
import { useAppSelector } from "../../../core/state";
import { useLanguage } from "../../../core/texts";
import { currentChannel } from "../../messages/channelMessage";
import { unconfirmedTexts } from "../../outbox/outbox";
import type { ChannelItem } from "../../records";
import { NextBadge, nextBadge } from "../awards/NextBadge";
import { ArchivedBanner } from "../notices/Banners";
import { EmptyConversation } from "../notices/EmptyConversation";
import type { useHistory } from "../opening/useHistory";
import { Announcement } from "./Announcement";
import { MessageList, type MessageListProps, type MessageListRef } from "./MessageList";

interface HistoryProps extends Omit<MessageListProps, "roomAbove" | "notice"> {
  ref?: Ref<MessageListRef>;
  channel: ChannelItem;
  outcome: ReturnType<typeof useHistory>["outcome"];
  onRetry: () => void;
  /** Why the conversation is closed for new messages. */
  notice?: string;
  /** The keyboard is open: hide extras to leave room for the messages. */
  isWriting: boolean;
}

const hasMessages = (state: RootState) =>
  (currentChannel(state)?.messages.length ?? 0) > 0 || unconfirmedTexts(state).length > 0;

/** The messages, or the empty, loading or failed state. */
export const History = memo(function History({
  channel,
  outcome,
  onRetry,
  notice,
  isWriting,
  ...list
}: HistoryProps) {
  useLanguage();
  const hasReminder = !!useAppSelector(nextBadge) && channel.channelType === "mentoring";
  const isLarge = useLargeLetters();
  const banner = notice && <ArchivedBanner>{notice}</ArchivedBanner>;
  const isEmpty = !useAppSelector(hasMessages);
  return (
    <>
      {isEmpty ? (
        <>
          {banner}
          <Nothing {...{ channel, outcome, onRetry }} />
        </>
      ) : (
        <View style={styles.whole}>
          {!isLarge && banner}
          {/* With large letters a fixed notice would leave too little room for the messages: it scrolls with them. */}
          <MessageList
            {...list}
            notice={isLarge ? notice : undefined}
            roomAbove={hasReminder ? space.xxl : space.s}
          />
          {hasReminder && <NextBadge isHidden={isWriting} />}
        </View>
      )}
      {/* Also while there are no messages: the first one is announced, too. */}
      <Announcement />
    </>
  );
});

/** No messages: the conversation is empty or couldn't be loaded yet. */
function Nothing({ channel, outcome, onRetry }: Pick<HistoryProps, "channel" | "outcome" | "onRetry">) {
  const online = useAppSelector(isOnline);
  if (outcome === "awaited") return <BusyView />;
  if (outcome !== "unanswered") return <EmptyConversation channel={channel} />;
  return online ? <FailedView onRetry={onRetry} /> : <OfflineView onRetry={onRetry} />;
}

const styles = StyleSheet.create({ whole: { flex: 1 } });
