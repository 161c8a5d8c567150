import { useCallback, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { KeyboardAvoidingView } from "react-native-keyboard-controller";
import { CodeOfConductScreen } from "../../calls";
import { BusyView, FailedView, OfflineView } from "../../components";
import { isOnline } from "../../core/connectivity";
import { useAppDispatch, useAppSelector } from "../../core/state";
import { unconfirmedTexts } from "../outbox/outbox";
import type { OpenChannel } from "../records";
import { AwardNews } from "./awards/AwardNews";
import { NextBadge } from "./awards/NextBadge";
import { openAchievements } from "./awards/openAchievements";
import { Composer } from "./composer/Composer";
import { GroupMembers } from "./GroupMembers";
import { callMayBegin } from "./header/calls";
import { useChatHeader } from "./header/useChatHeader";
import { Announcement } from "./list/Announcement";
import { MessageList, type MessageListRef } from "./list/MessageList";
import { useReportChoice } from "./list/useReportChoice";
import { ArchivedBanner, LastActive, useArchivedNotice } from "./notices/Banners";
import { EmptyConversation } from "./notices/EmptyConversation";
import { MentorCard, meetsMentor } from "./notices/MentorCard";
import { AppointmentAnswer } from "./opening/AppointmentAnswer";
import { useFirstMessageSlides } from "./opening/useFirstMessageSlides";
import { useHistory } from "./opening/useHistory";

/** One visit to one conversation. */
export function Conversation({ channel }: { channel: OpenChannel }) {
  const dispatch = useAppDispatch();
  const { outcome, retry } = useHistory(channel);
  const choice = useReportChoice();
  const [showsMembers, setShowsMembers] = useState(false);
  const [beginsCall, setBeginsCall] = useState(false);
  const archived = useArchivedNotice(channel);
  const hasMentorCard = useAppSelector(meetsMentor);
  const isMentoring = channel.channelType === "mentoring";
  useFirstMessageSlides();

  const startCall = useCallback(() => dispatch(callMayBegin()) && setBeginsCall(true), [dispatch]);
  const openBadge = useCallback(() => void dispatch(openAchievements()), [dispatch]);
  useChatHeader({
    channel,
    isReporting: choice.chosen.length === 1,
    clearChoice: choice.clear,
    report: choice.report,
    showMembers: useCallback(() => setShowsMembers(true), []),
    startCall,
  });

  const list = useRef<MessageListRef>(null);
  const hasWaiting = useAppSelector((state) => unconfirmedTexts(state).length > 0);
  const isEmpty = channel.messages.length === 0 && !hasWaiting;
  return (
    <>
      {isMentoring && <LastActive channel={channel} />}
      {archived && <ArchivedBanner>{archived}</ArchivedBanner>}
      <KeyboardAvoidingView behavior="translate-with-padding" automaticOffset style={styles.whole}>
        <View style={styles.whole}>
          {isEmpty ? (
            <Nothing channel={channel} outcome={outcome} onRetry={retry} />
          ) : (
            <MessageList
              ref={list}
              channel={channel}
              chosen={choice.chosen}
              onPress={choice.onPress}
              onLongPress={choice.onLongPress}
              joinCall={startCall}
              openBadge={openBadge}
              beginning={hasMentorCard && <MentorCard />}
            />
          )}
          {isMentoring && !isEmpty && <NextBadge />}
        </View>
        <Announcement newest={channel.messages[0]} />
        {!archived && (
          <Composer
            channel={channel}
            onSent={() => list.current?.scrollToOffset({ offset: 0, animated: false })}
          />
        )}
      </KeyboardAvoidingView>
      <GroupMembers channel={channel} visible={showsMembers} onClose={() => setShowsMembers(false)} />
      <AwardNews channel={channel} isJoined={outcome === "loaded"} />
      {isMentoring && <AppointmentAnswer channelId={channel.channelId} />}
      {isMentoring && !archived && beginsCall && (
        <CodeOfConductScreen showVideoCallModal={() => setBeginsCall(false)} />
      )}
    </>
  );
}

interface NothingProps {
  channel: OpenChannel;
  outcome: ReturnType<typeof useHistory>["outcome"];
  onRetry: () => void;
}

/** No message is known: there is none, or it isn't here yet. */
function Nothing({ channel, outcome, onRetry }: NothingProps) {
  const online = useAppSelector(isOnline);
  if (outcome === "awaited") return <BusyView />;
  if (outcome !== "unanswered") return <EmptyConversation channel={channel} />;
  return online ? <FailedView onRetry={onRetry} /> : <OfflineView onRetry={onRetry} />;
}

const styles = StyleSheet.create({ whole: { flex: 1 } });
