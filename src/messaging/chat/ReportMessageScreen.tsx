import { useNavigation } from "@react-navigation/native";
import { useCallback, useEffect, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { Form, space, useFields, WritingArea } from "../../components";
import { emitter } from "../../core/events";
import { errorHandler } from "../../core/messages";
import { useHeader, useParams } from "../../core/navigation";
import { useAppDispatch } from "../../core/state";
import { Strings, useLanguage } from "../../core/texts";
import { reportMessage } from "../conversation/joinedChannel";

const longest = 2000;

/** Asks why a message is reported, and stays until the support team has it. */
export function ReportMessageScreen() {
  useLanguage();
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { messagePayload } = useParams<"ReportMessageScreen">();
  const [reason, setReason] = useState("");
  const [sending, setSending] = useState(false);
  const { field, refuse } = useFields({ reason });
  const latest = useRef({ reason, sending, refuse });
  useEffect(() => {
    latest.current = { reason, sending, refuse };
  });

  const submit = useCallback(async () => {
    if (!messagePayload || latest.current.sending) return;
    const words = latest.current.reason.trim();
    if (!words) {
      setReason("");
      return latest.current.refuse({
        field: "reason",
        text: Strings.VALIDATION_MESSAGES.INVALID_REPORT_MESSAGE,
      });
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
      <View style={styles.page}>
        <WritingArea
          {...field("reason")}
          placeholder={Strings.PLACEHOLDERS.REPORT_MESSAGE_SCREEN_PLACEHOLDER}
          value={reason}
          onChangeText={(text) => setReason(text.slice(0, longest))}
          maxLength={longest}
          autoFocus
          style={styles.reason}
        />
      </View>
    </Form>
  );
}

const styles = StyleSheet.create({
  page: { padding: space.m },
  reason: { minHeight: 220 },
});
