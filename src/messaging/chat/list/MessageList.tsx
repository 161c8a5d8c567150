import { type ComponentProps, memo, type ReactElement, type ReactNode, type Ref, useMemo } from "react";
import { FlatList, type FlatListProps, type ListRenderItemInfo, StyleSheet, View } from "react-native";
import { space } from "../../../components";
import { type RootState, useAppSelector } from "../../../core/state";
import { useLanguage } from "../../../core/texts";
import { useToday } from "../../../core/useToday";
import { currentChannel } from "../../messages/channelMessage";
import { unconfirmedTexts } from "../../outbox/outbox";
import type { ChatMessage } from "../../records";
import { MessageRow, type MessageRowProps, placeInRun, Remark, useChat } from "../message";
import { ArchivedBanner } from "../notices/Banners";
import { Beginning } from "./Beginning";
import { dayLabel, today } from "./days";
import { usePaging } from "./usePaging";

export type MessageListRef = FlatList<ChatMessage>;

export interface MessageListProps
  extends Pick<MessageRowProps, "onPress" | "onLongPress" | "onReport" | "joinCall" | "openBadge"> {
  ref?: Ref<MessageListRef>;
  /** Messages selected for a report. */
  chosen: readonly ChatMessage[];
  /** Padding that lets the oldest message scroll out from under the floating elements. */
  roomAbove: number;
  /** Shown below the newest message. */
  notice?: string;
}

const none: ChatMessage[] = [];
const storedMessages = (state: RootState) => currentChannel(state)?.messages ?? none;

/**
 * Inverted list with the newest message at the bottom. A new message re-renders only its own row and its neighbour's.
 */
export const MessageList = memo(function MessageList({
  ref,
  chosen,
  roomAbove,
  notice,
  ...row
}: MessageListProps) {
  useLanguage();
  const chat = useChat();
  const waiting = useAppSelector(unconfirmedTexts);
  const stored = useAppSelector(storedMessages);
  const messages = useMemo<ChatMessage[]>(
    () => (waiting.length > 0 ? [...waiting, ...stored] : stored),
    [waiting, stored],
  );
  const { older, listProps } = usePaging();
  const { onPress, onLongPress, onReport, joinCall, openBadge } = row;
  const renderItem = useMemo(() => {
    const lines = new Map<ChatMessage, ReactElement>();
    const lineOf = (message: ChatMessage, index: number) => (
      <Line
        message={message}
        chat={chat}
        {...placeInRun(messages, index, chat)}
        isSelected={chosen.some(({ id }) => id === message.id)}
        {...{ onPress, onLongPress, onReport, joinCall, openBadge }}
      />
    );
    return ({ item, index }: ListRenderItemInfo<ChatMessage>) => {
      const line = lines.get(item) ?? lineOf(item, index);
      lines.set(item, line);
      return line;
    };
  }, [messages, chat, chosen, onPress, onLongPress, onReport, joinCall, openBadge]);

  return (
    <FlatList
      ref={ref}
      inverted
      data={messages}
      renderItem={renderItem}
      CellRendererComponent={Cell}
      keyExtractor={keyOf}
      {...listProps}
      scrollEventThrottle={16}
      bounces={false}
      initialNumToRender={8}
      // A page has 15 messages: render it in one batch, before the user scrolls there.
      maxToRenderPerBatch={15}
      updateCellsBatchingPeriod={0}
      windowSize={5}
      maintainVisibleContentPosition={staysInPlace}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="interactive"
      // The list is inverted: `paddingTop` is at the bottom.
      contentContainerStyle={{ paddingTop: space.s, paddingBottom: roomAbove }}
      ListHeaderComponent={notice ? <ArchivedBanner>{notice}</ArchivedBanner> : undefined}
      ListFooterComponent={
        <Beginning ref={older} isComplete={stored.length === 0 || stored.at(-1)?.last_page === true} />
      }
    />
  );
});

type CellProps = ComponentProps<NonNullable<FlatListProps<ChatMessage>["CellRendererComponent"]>>;

/** Memoised: FlatList calls `renderItem` for all rows on every change. Only rows with a new element re-render. */
const Cell = memo(
  ({ style, onLayout, onFocusCapture, children }: CellProps) => (
    <View style={[style, styles.cell]} {...{ onLayout, onFocusCapture }}>
      {children}
    </View>
  ),
  (before, now) => lineIn(before) === lineIn(now),
);

/** A cell's children are the row and the separator. This list has no separators. */
const lineIn = ({ children }: CellProps) => (children as ReactNode[])[0];

const Line = memo((row: MessageRowProps) => (
  <>
    {row.startsDay && <Day date={row.message.date} />}
    <MessageRow {...row} />
  </>
));

/** Re-renders at midnight and on return from the background: "Today" becomes "Yesterday". */
function Day({ date }: { date: string }) {
  useLanguage();
  useToday();
  return <Remark>{dayLabel(date, today())}</Remark>;
}

// Texts that wait to be sent all have the id -1, so they use their own key.
const keyOf = (message: ChatMessage & { key?: string }) => message.key ?? String(message.id);

/** Keeps the scroll position when a message arrives, unless the user is at the bottom: then the list follows it. */
const staysInPlace = { minIndexForVisible: 0, autoscrollToTopThreshold: 80 };

const styles = StyleSheet.create({
  // In an inverted list, FlatList's own cell style would reverse the order of a row's parts.
  cell: { flexDirection: "column" },
});
