import { useNavigation } from "@react-navigation/native";
import { useCallback, useEffect, useRef } from "react";
import { StyleSheet, View } from "react-native";
import { Form, space, useFields, WritingArea } from "../../components";
import { emitter } from "../../core/events";
import { errorHandler } from "../../core/messages";
import { useHeader, useParams } from "../../core/navigation";
import { useAppDispatch } from "../../core/state";
import { Strings, useLanguage } from "../../core/texts";
import { useWritten } from "../../core/written";
import { reportMessage } from "../conversation/joinedChannel";

const longest = 2000;

/** Asks for the reason of a report. Closes only after the report has reached the server. */
export function ReportMessageScreen() {
  useLanguage();
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { messagePayload } = useParams<"ReportMessageScreen">();
  const written = useWritten(`report of message ${messagePayload?.id}`, { reason: "" });
  const { field, refuse } = useFields(written.values);
  const latest = useRef({ ...written, refuse });
  useEffect(() => {
    latest.current = { ...written, refuse };
  });

  const submit = useCallback(async () => {
    const { values, discard, isSending, send, refuse } = latest.current;
    if (!messagePayload || isSending) return;
    if (!values.reason.trim()) {
      discard();
      return refuse({ field: "reason", text: Strings.VALIDATION_MESSAGES.INVALID_REPORT_MESSAGE }, "");
    }
    if (!(await send(({ reason }) => dispatch(reportMessage(messagePayload, reason))))) {
      dispatch(errorHandler(Strings.APP_NOTICES.REPORT_NOT_SENT));
      return;
    }
    emitter.emit("resetReportModeration");
    // The user may have gone back already.
    if (navigation.isFocused()) navigation.goBack();
  }, [dispatch, navigation, messagePayload]);
  useHeader({ handleSubmit: submit });

  return (
    <Form fetching={written.isSending}>
      <View style={styles.page}>
        <WritingArea
          {...field("reason")}
          placeholder={Strings.PLACEHOLDERS.REPORT_MESSAGE_SCREEN_PLACEHOLDER}
          {...written.typed("reason")}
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
