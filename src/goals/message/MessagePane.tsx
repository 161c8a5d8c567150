import { useState } from "react";
import { StyleSheet, Text, useWindowDimensions, View } from "react-native";
import { Button, MainButton, space, TextArea, typography } from "../../components";
import CommonStyles from "../../components/CommonStyles";
import Images from "../../components/Images";
import Picture from "../../components/Picture";
import { useSingleRun } from "../../core/running";
import { Strings } from "../../core/texts";
import { PaneHeader } from "./PaneHeader";

export interface PreparedMessage {
  title: string;
  /** Of whoever gets it. */
  avatarId: string | null | undefined;
  /** The prepared words, to be changed at will. */
  text: string;
  /** Gives false when there is no conversation to send it to. */
  onSend: (text: string) => Promise<boolean>;
  /** Offered once sending has failed, where only a message leads on. */
  wayOn?: { title: string; onPress: () => void };
}

interface MessagePaneProps extends PreparedMessage {
  /** What the user has made of the prepared words. Its owner keeps it while another screen hides the pop-up. */
  written: string | undefined;
  onWrite: (text: string) => void;
  onBack: () => void;
  onSent: () => void;
}

/** A prepared message, which stays here until the server has taken it. */
export function MessagePane({
  title,
  avatarId,
  text: prepared,
  onSend,
  wayOn,
  written,
  onWrite,
  onBack,
  onSent,
}: MessagePaneProps) {
  // Until the user writes, the words follow what else is learnt of the one who gets them.
  const text = written ?? prepared;
  const [fault, setFault] = useState<string>();
  // On a short phone the ways on below it stay in sight.
  const height = Math.min(220, useWindowDimensions().height * 0.28);
  const { NOT_SENT, NOBODY_THERE } = Strings.PREPARED_MESSAGE;
  const [send, sending] = useSingleRun(async () => {
    setFault(undefined);
    try {
      if (await onSend(text)) onSent();
      else setFault(NOBODY_THERE);
    } catch {
      setFault(NOT_SENT);
    }
  });
  const { ADD_YOUR_NOTE_HERE, SEND } = Strings.GOALS_SCREEN.POP_UP;
  return (
    <>
      <PaneHeader title={title} onBack={onBack} avatarId={avatarId ?? null} />
      <View>
        <TextArea
          placeholder={ADD_YOUR_NOTE_HERE}
          value={text}
          onChangeText={onWrite}
          editable={!sending}
          fault={fault}
          style={[styles.field, { height }]}
        />
      </View>
      <MainButton onPress={send} busy={sending} disabled={text === ""}>
        {SEND}
      </MainButton>
      {fault && wayOn && <Button onPress={wayOn.onPress}>{wayOn.title}</Button>}
    </>
  );
}

/** In place of the message, once it is on its way. */
export const MessageSent = () => (
  <View aria-live="polite" style={styles.sent}>
    <Text role="heading" style={[typography.title, typography.centred]}>
      {Strings.GOALS_SCREEN.POP_UP.MESSAGE_SENT}
    </Text>
    <Picture of={Images.MESSAGE_SENT} style={styles.picture} />
  </View>
);

const styles = StyleSheet.create({
  field: { ...StyleSheet.flatten(CommonStyles.textAreaStyle), minHeight: 0 },
  sent: { alignItems: "center", gap: space.m },
  picture: { width: 140, height: 140 },
});
