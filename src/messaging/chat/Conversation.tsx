import { memo, useCallback, useEffect, useRef, useState } from "react";
import { StyleSheet } from "react-native";
import { EarnedModal } from "../../achievements";
import { AppointmentAnswer, CodeOfConductScreen } from "../../calls";
import { callMayBegin } from "../../calls/data";
import { Later, useKeyboardShown } from "../../components";
import { emitter } from "../../core/events";
import { errorHandler } from "../../core/messages";
import { useAppDispatch } from "../../core/state";
import { useLanguage } from "../../core/texts";
import { KeyboardAvoidingView } from "../../platform/views/keyboard";
import type { ChannelItem } from "../records";
import { AwardNews } from "./awards/AwardNews";
import { Composer } from "./composer/Composer";
import { GroupMembers } from "./GroupMembers";
import { ChatHeader } from "./header/ChatHeader";
import { History } from "./list/History";
import type { MessageListRef } from "./list/MessageList";
import { useReportChoice } from "./list/useReportChoice";
import { LastActive, useArchivedNotice } from "./notices/Banners";
import { FirstMessageSlides } from "./opening/FirstMessageSlides";
import { useHistory } from "./opening/useHistory";

/** Mounted anew for each visit to a conversation. Memoised: header updates must not re-render it. */
export const Conversation = memo(function Conversation({ channel }: { channel: ChannelItem }) {
  useLanguage();
  const dispatch = useAppDispatch();
  const { outcome, retry } = useHistory(channel);
  const { chosen, clear, report, onPress, onLongPress, onReport } = useReportChoice();
  const [showsMembers, setShowsMembers] = useState(false);
  const [isWriting, setWriting] = useState(false);
  useKeyboardShown(setWriting);
  const [beginsCall, setBeginsCall] = useState(false);
  const [badge, openBadge] = useState<string>();
  const archived = useArchivedNotice(channel);
  const isMentoring = channel.channelType === "mentoring";

  const startCall = useCallback(() => {
    if (archived) dispatch(errorHandler(archived));
    else if (dispatch(callMayBegin())) setBeginsCall(true);
  }, [dispatch, archived]);
  const showMembers = useCallback(() => setShowsMembers(true), []);
  const list = useRef<MessageListRef>(null);
  const showNewest = () => list.current?.scrollToOffset({ offset: 0, animated: false });
  useEffect(() =>
    emitter.on("messageAnnounced", () => {
      setShowsMembers(false);
      showNewest();
    }),
  );

  return (
    <>
      {isMentoring && !isWriting && <LastActive channel={channel} />}
      <KeyboardAvoidingView behavior="translate-with-padding" automaticOffset style={styles.whole}>
        <History
          {...{ channel, outcome, chosen, onPress, onLongPress, onReport, openBadge, isWriting }}
          notice={archived}
          ref={list}
          onRetry={retry}
          joinCall={startCall}
        />
        {!archived && <Composer {...{ channel, isWriting }} onWriting={setWriting} onSent={showNewest} />}
      </KeyboardAvoidingView>
      {/* Deferred: the messages and the message box render first. */}
      <Later>
        {() => (
          <>
            <ChatHeader
              {...{ channel, report, startCall }}
              isReporting={chosen.length === 1}
              clearChoice={clear}
              showMembers={showMembers}
            />
            <GroupMembers channel={channel} visible={showsMembers} onClose={() => setShowsMembers(false)} />
            <EarnedModal badge={badge} onClose={() => openBadge(undefined)} />
            <FirstMessageSlides />
            <AwardNews channel={channel} isJoined={outcome === "loaded"} />
            {isMentoring && <AppointmentAnswer channelId={channel.channelId} />}
            {isMentoring && !archived && beginsCall && (
              <CodeOfConductScreen channel={channel} showVideoCallModal={() => setBeginsCall(false)} />
            )}
          </>
        )}
      </Later>
    </>
  );
});

const styles = StyleSheet.create({ whole: { flex: 1 } });
