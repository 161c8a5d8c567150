import { useNavigation } from "@react-navigation/native";
import { useCallback, useEffect, useRef, useState } from "react";
import { StyleSheet } from "react-native";
import { Form, radius, space, TextArea } from "../../components";
import Colors from "../../components/Colors";
import { emitter } from "../../core/events";
import { fontMaker } from "../../core/formatting";
import { errorHandler } from "../../core/messages";
import { useHeader, useParams } from "../../core/navigation";
import { useAppDispatch } from "../../core/state";
import { Strings, useLanguage } from "../../core/texts";
import { reportMessage } from "../conversation/joinedChannel";
import type { ChatMessage } from "../records";

const longest = 2000;

/** Asks why a message is reported, and stays until the support team has it. */
export function ReportMessageScreen() {
  useLanguage();
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { messagePayload } = useParams<{ messagePayload: ChatMessage }>();
  const [reason, setReason] = useState("");
  const [sending, setSending] = useState(false);
  const latest = useRef({ reason, sending });
  useEffect(() => {
    latest.current = { reason, sending };
  });

  const submit = useCallback(async () => {
    if (!messagePayload || latest.current.sending) return;
    const words = latest.current.reason.trim();
    if (!words) {
      setReason("");
      dispatch(errorHandler(Strings.VALIDATION_MESSAGES.INVALID_REPORT_MESSAGE));
      return;
    }
    setSending(true);
    const isSent = await dispatch(reportMessage(messagePayload, words));
    setSending(false);
    if (!isSent) {
      dispatch(errorHandler(Strings.APP_NOTICES.REPORT_NOT_SENT));
      return;
    }
    emitter.emit("resetReportModeration");
    // The user may have gone back already.
    if (navigation.isFocused()) navigation.goBack();
  }, [dispatch, navigation, messagePayload]);
  useHeader({ handleSubmit: submit });

  return (
    <Form fetching={sending}>
      <TextArea
        placeholder={Strings.PLACEHOLDERS.REPORT_MESSAGE_SCREEN_PLACEHOLDER}
        placeholderTextColor={Colors.GRAY}
        value={reason}
        onChangeText={(text) => setReason(text.slice(0, longest))}
        maxLength={longest}
        autoFocus
        style={styles.field}
      />
    </Form>
  );
}

const styles = StyleSheet.create({
  field: {
    ...fontMaker("regular"),
    minHeight: 220,
    margin: space.m,
    padding: space.m,
    borderWidth: 1,
    borderColor: Colors.CHANNEL_SEPARATOR_COLOR,
    borderRadius: radius.m,
    backgroundColor: Colors.WHITE,
    fontSize: 16,
    lineHeight: 24,
    color: "#000",
    textAlignVertical: "top",
  },
});
