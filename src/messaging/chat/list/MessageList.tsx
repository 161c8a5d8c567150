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
  /** Chosen for a report. */
  chosen: readonly ChatMessage[];
  /** Lets the first message be pulled out from under what floats over the conversation. */
  roomAbove: number;
  /** Stands below the newest message. */
  notice?: string;
}

const none: ChatMessage[] = [];
const storedMessages = (state: RootState) => currentChannel(state)?.messages ?? none;

/** A conversation, newest at the bottom. A new message draws itself and its neighbour, whatever the length. */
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
      // A page comes to 15 messages: they are drawn in one go, before the thumb gets there.
      maxToRenderPerBatch={15}
      updateCellsBatchingPeriod={0}
      windowSize={5}
      maintainVisibleContentPosition={staysInPlace}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="interactive"
      // The list stands on its head.
      contentContainerStyle={{ paddingTop: space.s, paddingBottom: roomAbove }}
      ListHeaderComponent={notice ? <ArchivedBanner>{notice}</ArchivedBanner> : undefined}
      ListFooterComponent={
        <Beginning ref={older} isComplete={stored.length === 0 || stored.at(-1)?.last_page === true} />
      }
    />
  );
});

type CellProps = ComponentProps<NonNullable<FlatListProps<ChatMessage>["CellRendererComponent"]>>;

/** The list asks for all its rows whenever one comes or goes: only those are drawn again whose line is another one. */
const Cell = memo(
  ({ style, onLayout, onFocusCapture, children }: CellProps) => (
    <View style={[style, styles.cell]} {...{ onLayout, onFocusCapture }}>
      {children}
    </View>
  ),
  (before, now) => lineIn(before) === lineIn(now),
);

/** The list gives a row and what separates it from the next one, which is nothing here. */
const lineIn = ({ children }: CellProps) => (children as ReactNode[])[0];

/** A message, below the name of its day where it is the first one. */
const Line = memo((row: MessageRowProps) => (
  <>
    {row.startsDay && <Day date={row.message.date} />}
    <MessageRow {...row} />
  </>
));

/** Messages of yesterday say so, also after a night in the background. */
function Day({ date }: { date: string }) {
  useLanguage();
  useToday();
  return <Remark>{dayLabel(date, today())}</Remark>;
}

// Texts on their way have no number of their own yet.
const keyOf = (message: ChatMessage & { key?: string }) => message.key ?? String(message.id);

/** Who reads further up stays there when something new is written; who is at the bottom sees it. */
const staysInPlace = { minIndexForVisible: 0, autoscrollToTopThreshold: 80 };

const styles = StyleSheet.create({
  // An inverted list would turn the parts of a row around.
  cell: { flexDirection: "column" },
});
