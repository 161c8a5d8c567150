/*
 * Shows how far a text has come that is still in the outbox: a clock while it waits, a notice with
 * two buttons once it is refused. Connectivity and the taken texts come from the store, whereas
 * the refusal is a field of the text itself. The clock and the notice exclude each other through
 * `refused`, so both can be rendered side by side.
 */
import { useEffect, useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { Button, Icon, space, typography, useKeptClear, useLive } from "../../../components";
import Colors from "../../../components/Colors";
import { isOnline } from "../../../core/connectivity";
import { useAppDispatch, useAppSelector } from "../../../core/state";
import { Strings } from "../../../core/texts";
import { sendAgain } from "../../conversation/sendMessage";
import { takenTexts, textsRemoved } from "../../outbox/outbox";
import type { UnconfirmedText } from "../../outbox/outboxMessage";
import type { ChatMessage } from "../../records";
import { MessageStyles } from "./MessageStyles";

/**
 * Texts in the outbox carry a `key`, and its presence alone narrows the type. A record with a
 * field of that name would be treated as unsent.
 */
export const isUnconfirmed = (message: ChatMessage): message is UnconfirmedText => "key" in message;

// Most texts are confirmed within this time: the clock would only flicker.
const unnoticed = 3000;

/** Lies invisibly over a bubble, so that a toast about the text doesn't cover it. */
export const Uncovered = () => (
  <View ref={useKeptClear()} style={StyleSheet.absoluteFill} pointerEvents="none" />
);

/** Marks a text that the server hasn't confirmed yet. */
export function WaitingClock({ text }: { text: UnconfirmedText }) {
  const online = useAppSelector(isOnline);
  const isTaken = useAppSelector((state) => takenTexts(state).some(({ key }) => key === text.key));
  const [isLate, setLate] = useState(false);
  // The time counts from when the clock is mounted, not from when the text was written. The
  // cleanup stops the timer if the text is confirmed and the clock disappears first.
  useEffect(() => {
    const timer = setTimeout(() => setLate(true), unnoticed);
    return () => clearTimeout(timer);
  }, []);
  // Offline, the clock shows at once. Online, it waits for the timer.
  if (isTaken || text.refused || (online && !isLate)) return null;
  return (
    <Icon
      set="awesome"
      name="clock-o"
      size={14}
      role="img"
      aria-label={Strings.APP_NOTICES.SPOKEN.OFFLINE_MESSAGE}
      style={MessageStyles.clockIcon}
    />
  );
}

/** Lets the author resend or remove a text that the server has refused. */
export function RefusedText({ text }: { text: UnconfirmedText }) {
  const dispatch = useAppDispatch();
  const { NOT_SENT, SEND_AGAIN, REMOVE } = Strings.UNSENT_MESSAGES;
  // This hook has to run before the early return below, since React needs the same hooks in the
  // same order on each render.
  useLive(text.refused && NOT_SENT);
  if (!text.refused) return null;
  return (
    <View style={styles.refused}>
      <View aria-live="polite" style={styles.notice}>
        <Text style={[typography.small, styles.words]}>{NOT_SENT}</Text>
      </View>
      <Button style={styles.button} onPress={() => dispatch(sendAgain(text))}>
        {SEND_AGAIN}
      </Button>
      <Button style={styles.button} onPress={() => dispatch(textsRemoved([text]))}>
        {REMOVE}
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  refused: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    justifyContent: "flex-end",
    columnGap: space.m,
  },
  notice: { flexShrink: 1 },
  words: { color: Colors.ALERT_TEXT },
  button: { justifyContent: "center" },
});
