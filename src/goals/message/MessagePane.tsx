import { StyleSheet, Text, useWindowDimensions, View } from "react-native";
import {
  Button,
  MainButton,
  space,
  typography,
  useLargeLetters,
  useReadOut,
  WritingArea,
} from "../../components";
import Images from "../../components/Images";
import Picture from "../../components/Picture";
import { Strings } from "../../core/texts";
import { PaneHeader } from "./PaneHeader";
import type { Draft } from "./usePreparedMessage";

export interface PreparedMessage {
  title: string;
  /** The recipient's picture. */
  avatarId: string | null | undefined;
  /** The suggested text, which the user can change. */
  text: string;
  /** Offered after a failure, if the user could otherwise not continue without a message. */
  wayOn?: { title: string; onPress: () => void };
}

interface MessagePaneProps extends PreparedMessage {
  draft: Draft;
  onBack: () => void;
}

/** Edits and sends a suggested message. Keeps it until the server has accepted it. */
export function MessagePane({ title, avatarId, text: prepared, wayOn, draft, onBack }: MessagePaneProps) {
  const { written, fault, isSending, write, send } = draft;
  // Until the user edits it, the suggested text updates as more data is loaded.
  const text = written ?? prepared;
  // Share of the screen height: the buttons below stay visible on short phones, but at least a line of text remains.
  const share = useLargeLetters() ? 0.4 : 0.28;
  const height = Math.min(220, useWindowDimensions().height * share);
  const { ADD_YOUR_NOTE_HERE, SEND } = Strings.GOALS_SCREEN.POP_UP;
  return (
    <>
      <PaneHeader title={title} onBack={isSending ? undefined : onBack} avatarId={avatarId ?? null} />
      <View>
        <WritingArea
          placeholder={ADD_YOUR_NOTE_HERE}
          value={text}
          onChangeText={write}
          editable={!isSending}
          fault={fault}
          style={{ height }}
        />
      </View>
      <MainButton onPress={() => send(text)} busy={isSending} disabled={text === ""}>
        {SEND}
      </MainButton>
      {fault && wayOn && <Button onPress={wayOn.onPress}>{wayOn.title}</Button>}
    </>
  );
}

export function MessageSent() {
  const { MESSAGE_SENT } = Strings.GOALS_SCREEN.POP_UP;
  useReadOut(MESSAGE_SENT);
  return (
    <View role="status" style={styles.sent}>
      <Text role="heading" style={[typography.title, typography.centred]}>
        {MESSAGE_SENT}
      </Text>
      <Picture of={Images.MESSAGE_SENT} style={styles.picture} />
    </View>
  );
}

const styles = StyleSheet.create({
  sent: { alignItems: "center", gap: space.m },
  picture: { width: 140, height: 140 },
});
