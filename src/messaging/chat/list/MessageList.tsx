import { type ReactNode, type Ref, useCallback, useMemo } from "react";
import { FlatList, type ListRenderItemInfo, StyleSheet, Text, View } from "react-native";
import { PaginationSpinner, space, Touchable, typography } from "../../../components";
import { isOnline } from "../../../core/connectivity";
import { useAppSelector } from "../../../core/state";
import { Strings } from "../../../core/texts";
import { unconfirmedTexts } from "../../outbox/outbox";
import type { ChatMessage, OpenChannel } from "../../records";
import { MessageRow, type MessageRowProps, placeOf, Remark, useChat } from "../message";
import { dayLabel, startsDay, today } from "./days";
import { useOlderMessages } from "./useOlderMessages";

export type MessageListRef = FlatList<ChatMessage>;

interface MessageListProps
  extends Pick<MessageRowProps, "onPress" | "onLongPress" | "joinCall" | "openBadge"> {
  ref?: Ref<MessageListRef>;
  channel: OpenChannel;
  /** Chosen for a report. */
  chosen: readonly ChatMessage[];
  /** Stands above the first message of all. */
  beginning?: ReactNode;
}

/** A conversation, newest at the bottom. A new message draws itself and its neighbour, whatever the length. */
export function MessageList({ ref, channel, chosen, beginning, ...row }: MessageListProps) {
  const chat = useChat();
  const online = useAppSelector(isOnline);
  const waiting = useAppSelector(unconfirmedTexts);
  const messages = useMemo<ChatMessage[]>(
    () => (waiting.length > 0 ? [...waiting, ...channel.messages] : channel.messages),
    [waiting, channel.messages],
  );
  const isComplete = channel.messages.length === 0 || channel.messages.at(-1)?.last_page === true;
  const older = useOlderMessages(online && !isComplete);

  const now = today();
  const { onPress, onLongPress, joinCall, openBadge } = row;
  const renderItem = useCallback(
    ({ item, index }: ListRenderItemInfo<ChatMessage>) => (
      // A box of its own: the list turns the parts of a row around.
      <View>
        {startsDay(messages, index) && <Remark>{dayLabel(item.date, now)}</Remark>}
        <MessageRow
          message={item}
          chat={chat}
          {...placeOf(messages, index, chat)}
          isSelected={chosen.some(({ id }) => id === item.id)}
          {...{ onPress, onLongPress, joinCall, openBadge }}
        />
      </View>
    ),
    [messages, chat, now, chosen, onPress, onLongPress, joinCall, openBadge],
  );

  return (
    <FlatList
      ref={ref}
      inverted
      data={messages}
      renderItem={renderItem}
      keyExtractor={keyOf}
      onEndReachedThreshold={0.2}
      {...older.listProps}
      scrollEventThrottle={100}
      bounces={false}
      initialNumToRender={12}
      maintainVisibleContentPosition={staysInPlace}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="interactive"
      contentContainerStyle={styles.content}
      ListFooterComponent={
        <View>
          {isComplete && beginning}
          <PaginationSpinner animating={older.loading} />
          {older.failed && <OlderMissing onRetry={older.retry} />}
        </View>
      }
    />
  );
}

// Texts on their way have no number of their own yet.
const keyOf = (message: ChatMessage & { key?: string }) => message.key ?? String(message.id);

/** Who reads further up stays there when something new is written; who is at the bottom sees it. */
const staysInPlace = { minIndexForVisible: 0, autoscrollToTopThreshold: 80 };

const OlderMissing = ({ onRetry }: { onRetry: () => void }) => (
  <Touchable onPress={onRetry} style={styles.missing}>
    <Text style={[typography.small, typography.centred]}>
      {Strings.APP_NOTICES.OLDER_MESSAGES_NOT_LOADED}
    </Text>
    <Text style={[typography.strong, typography.centred]}>{Strings.RETRY}</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  // The list stands on its head: this is the space below the newest message.
  content: { paddingTop: space.s },
  missing: { padding: space.m },
});
