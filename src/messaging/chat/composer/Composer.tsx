import { useRef } from "react";
import { Platform, StyleSheet, Text, useWindowDimensions, View } from "react-native";
import {
  AttachmentRow,
  Icon,
  radius,
  space,
  TextArea,
  Touchable,
  touchSize,
  useKeptClear,
  useProjectColour,
} from "../../../components";
import Colors from "../../../components/Colors";
import type { Field } from "../../../components/fields/field";
import Images from "../../../components/Images";
import Picture from "../../../components/Picture";
import { inkOf } from "../../../components/projectColour";
import { logEventForAnalytics } from "../../../core/analytics";
import type { StoredFile } from "../../../core/attachments";
import { Constants } from "../../../core/Constants";
import { isOnline } from "../../../core/connectivity";
import { fontMaker } from "../../../core/formatting";
import { showToast } from "../../../core/messages";
import { navigationRef } from "../../../core/navigation";
import { type Thunk, useAppDispatch } from "../../../core/state";
import { Strings } from "../../../core/texts";
import { leadTo } from "../../../platform/views/leadTo";
import { sendMessage } from "../../conversation/sendMessage";
import type { ChannelItem } from "../../records";
import { needsWholeWidth } from "./needsWholeWidth";
import { useAttachment } from "./useAttachment";
import { useDraft } from "./useDraft";

interface ComposerProps {
  channel: ChannelItem;
  isWriting: boolean;
  onWriting: (isWriting: boolean) => void;
  onSent: () => void;
}

/** Tells the user when the message can't be sent, and then keeps the draft and the file. */
const send =
  (message: { text: string; file?: StoredFile }): Thunk<boolean> =>
  (dispatch, getState) => {
    const online = isOnline(getState());
    if (message.file && !online) {
      showToast(Strings.VALIDATION_MESSAGES.UNABLE_TO_UPLOAD);
      return false;
    }
    if (!dispatch(sendMessage(message))) {
      showToast(Strings.APP_NOTICES.SOMETHING_WENT_WRONG);
      return false;
    }
    if (!online) showToast(Strings.PROJECT_LIST_SCREEN.TOAST_MESSAGE);
    return true;
  };

function openKnowledge() {
  logEventForAnalytics("orvell_knowledge");
  navigationRef.navigate("OrvellKnowledgeScreen", { screen: Constants.MESSAGING_SCREEN });
}

/** The message box: text, one file, and articles of the knowledge base. */
export function Composer({ channel, isWriting, onWriting, onSent }: ComposerProps) {
  const dispatch = useAppDispatch();
  const draft = useDraft(channel.channelId);
  const { attachment, pick, retry, remove } = useAttachment(channel.channelId);
  const colour = inkOf(useProjectColour());
  const screen = useWindowDimensions();
  const field = useRef<Field>(null);
  const isLong = needsWholeWidth(draft.text, screen);
  // Wait for the upload: the text must not go without the file that is shown.
  const canSend = attachment ? attachment.state === "ready" : draft.text.trim() !== "";

  function submit() {
    if (!dispatch(send({ text: draft.text, file: attachment?.stored }))) return;
    draft.clear();
    remove();
    onSent();
    // The send button is disabled now and would lose the keyboard focus.
    leadTo(field.current);
  }
  const { SEND_MESSAGE, ATTACH_FILE } = Strings.APP_NOTICES.SPOKEN;
  const hint =
    channel.channelType === "support"
      ? Strings.MESSAGE_SCREEN.MESSAGE_TO_SUPPORT
      : `${Strings.MESSAGE_SCREEN.MESSAGE} ${channel.channelName}`;
  return (
    <View ref={useKeptClear()} style={styles.composer}>
      {attachment && (
        <AttachmentRow {...attachment} onRetry={() => retry(attachment.file)} onRemove={remove} />
      )}
      <View style={styles.row}>
        <View style={[styles.box, isLong && styles.longBox, isWriting && { borderColor: colour }]}>
          {draft.text === "" && (
            // A placeholder of our own: the field's native one would wrap long names onto a second line.
            <Text style={[styles.text, styles.hint, isLong && styles.longHint]} numberOfLines={1} aria-hidden>
              {hint}
            </Text>
          )}
          <TextArea
            inputRef={field}
            placeholder=""
            aria-label={hint}
            value={draft.text}
            onChangeText={draft.setText}
            onFocus={() => onWriting(true)}
            onBlur={() => {
              onWriting(false);
              draft.keep();
            }}
            maxLength={10_000}
            // Browsers show two rows by default. On phones `rows` would limit the height.
            rows={Platform.OS === "web" ? 1 : undefined}
            style={[
              styles.text,
              isLong && styles.longText,
              screen.height < 600 && { maxHeight: fewLines(screen.fontScale) },
            ]}
          />
          <Touchable
            aria-label={Strings.HEADER_TEXTS.ORVELL_KNOWLEDGE}
            onPress={openKnowledge}
            style={styles.tool}
          >
            <Picture of={Images.ORVELL_KNOWLEDGE} style={styles.icon} />
          </Touchable>
          <Touchable aria-label={ATTACH_FILE} onPress={pick} style={styles.tool}>
            <Picture of={Images.UPLOAD_FILE} style={styles.icon} />
          </Touchable>
        </View>
        <Touchable
          aria-label={SEND_MESSAGE}
          disabled={!canSend}
          onPress={submit}
          style={[styles.send, { backgroundColor: canSend ? colour : Colors.SEPARATOR_COLOR }]}
        >
          <Icon name="send" size={20} color={Colors.WHITE} />
        </Touchable>
      </View>
    </View>
  );
}

/** Maximum height of about two and a half lines: on a short phone, some messages stay visible above the keyboard. */
const fewLines = (fontScale: number) => 21 + 55 * Math.min(fontScale, 1.5);

const styles = StyleSheet.create({
  composer: {
    gap: space.xs,
    paddingVertical: space.s,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: Colors.SEPARATOR_COLOR,
    backgroundColor: Colors.WHITE,
  },
  row: { flexDirection: "row", alignItems: "flex-end", gap: space.s, paddingHorizontal: space.s },
  box: {
    flex: 1,
    flexDirection: "row",
    alignItems: "flex-end",
    borderRadius: 22,
    backgroundColor: Colors.THREAD_POST_BACKGROUND_COLOR,
    borderWidth: 1,
    borderColor: Colors.CHANNEL_SEPARATOR_COLOR,
  },
  text: {
    ...fontMaker("regular"),
    flex: 1,
    minHeight: 42,
    maxHeight: 132,
    paddingVertical: 10,
    paddingLeft: space.m,
    fontSize: 16,
    lineHeight: 22,
    color: "#000",
    // Match the phones: the field grows with its text, and the frame around it shows the focus.
    ...Platform.select({ web: { fieldSizing: "content", outlineStyle: "none" } as object }),
  },
  // With long texts the buttons wrap below the field.
  longBox: { flexWrap: "wrap", justifyContent: "flex-end" },
  longText: { flexBasis: "100%", paddingRight: space.m, paddingBottom: 0 },
  hint: {
    position: "absolute",
    left: 0,
    right: 2 * touchSize,
    color: Colors.GRAY,
    pointerEvents: "none",
  },
  longHint: { top: 0, right: 0 },
  tool: { minHeight: 42, alignItems: "center" },
  icon: { width: 22, height: 22 },
  send: { width: 44, height: 44, alignItems: "center", borderRadius: radius.pill },
});
