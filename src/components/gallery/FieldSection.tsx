/*
 * Lays out the text inputs, choice box and attachment row, including two fields with a fault
 * message. Only the password is held in state here; the other fields get no value from this
 * component. Handlers that would open a choice or remove the file do nothing.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { Strings } from "../../core/texts";
import { AuthTextInput } from "../fields/AuthTextInput";
import { ChoiceBox } from "../fields/ChoiceBox";
import { Input } from "../fields/Input";
import { PasswordInput } from "../fields/PasswordInput";
import { TextArea } from "../fields/TextArea";
import { WritingArea } from "../fields/WritingArea";
import { AttachmentRow } from "../picking/AttachmentRow";

export function FieldSection() {
  // Passed down as value and updated through onChangeText, so the input shows a character only
  // once it has been stored here.
  const [password, setPassword] = useState("");
  const { USERNAME, PASSWORD, SEARCH, REPORT_MESSAGE_SCREEN_PLACEHOLDER, POST_CODE, GENDER_DESCRIPTION } =
    Strings.PLACEHOLDERS;
  // Handed over as fixed fault props and not worked out from what is typed, so the messages stay
  // while the fields are edited.
  const { INVALID_POSTAL_CODE, INVALID_GENDER_DESCRIPTION } = Strings.VALIDATION_MESSAGES;
  return (
    <>
      <AuthTextInput placeholder={USERNAME} />
      <PasswordInput placeholder={PASSWORD} value={password} onChangeText={setPassword} />
      <Input placeholder={SEARCH} />
      <TextArea placeholder={REPORT_MESSAGE_SCREEN_PLACEHOLDER} />
      <View style={styles.field}>
        <Input placeholder={POST_CODE} fault={INVALID_POSTAL_CODE} />
      </View>
      <View style={styles.field}>
        <WritingArea placeholder={GENDER_DESCRIPTION} fault={INVALID_GENDER_DESCRIPTION} />
      </View>
      <View style={styles.field}>
        <ChoiceBox label={SEARCH} placeholder={SEARCH} onPress={() => undefined} />
      </View>
      <AttachmentRow file={{ filename: "cv.pdf", size: 120_000 }} onRemove={() => undefined} />
    </>
  );
}

/**
 * Makes the wrapped fields take the full width even if the parent aligns its children otherwise.
 */
const styles = StyleSheet.create({ field: { alignSelf: "stretch" } });
