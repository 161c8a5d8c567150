/*
 * Draws one line for a picked file: an icon, the file name with a second line of text, and buttons
 * to retry or remove. The row holds no state of its own. The parent passes the upload state, which
 * decides between spinner and icon, between size and error text, and whether the retry button
 * appears. Presses go straight back to the parent through the callbacks.
 */
import { ActivityIndicator, StyleSheet, Text, View } from "react-native";
import type { FileData } from "../../core/device";
import { bytesConverter } from "../../core/formatting";
import { Strings } from "../../core/texts";
import { spokenName } from "../../platform/views/spokenName";
import { Touchable } from "../buttons/Touchable";
import Colors from "../Colors";
import Images from "../Images";
import { Icon } from "../icons/Icon";
import Picture from "../Picture";
import { useProjectColour } from "../projectColour";
import { space } from "../spacing";
import { typography } from "../typography";
import { useLive } from "../useReadOut";

interface AttachmentRowProps {
  /**
   * Only name and size are read, so a caller can show the row without the url or format of a full
   * `FileData`.
   */
  file: Pick<FileData, "filename" | "size">;
  /** State of the upload, if the file is uploaded at once. */
  state?: "uploading" | "ready" | "failed";
  /**
   * Reachable only in the failed state, the one state that shows the retry button.
   */
  onRetry?: () => void;
  onRemove: () => void;
}

/** Preview of the attached file. */
export function AttachmentRow({ file, state, onRetry, onRemove }: AttachmentRowProps) {
  const colour = useProjectColour();
  const { UPLOAD_FAILED, SPOKEN, LOADING } = Strings.APP_NOTICES;
  // Passes false unless the upload failed. The message starts with the file name, because the
  // visible error text doesn't say which file it belongs to.
  useLive(state === "failed" && `${file.filename}, ${UPLOAD_FAILED}`);
  // Without a state the row looks the same as with "ready": upload icon, size and remove button.
  // Remove stays available during an upload too, so `onRemove` can be called before the upload has
  // ended.
  return (
    <View style={styles.row}>
      {state === "uploading" ? (
        <ActivityIndicator color={colour} {...spokenName(LOADING)} style={styles.icon} />
      ) : (
        <Picture of={Images.UPLOAD_ICON} style={styles.icon} />
      )}
      <View aria-live="polite" style={styles.words}>
        <Text style={typography.strong} numberOfLines={1} ellipsizeMode="middle">
          {file.filename}
        </Text>
        <Text style={[typography.small, state === "failed" && styles.failed]}>
          {state === "failed" ? UPLOAD_FAILED : bytesConverter(file.size)}
        </Text>
      </View>
      {state === "failed" && (
        <Touchable aria-label={Strings.RETRY} onPress={onRetry} style={styles.button}>
          <Icon name="refresh" size={24} color={Colors.GRAY} />
        </Touchable>
      )}
      <Touchable aria-label={SPOKEN.REMOVE_ATTACHMENT} onPress={onRemove} style={styles.button}>
        <Icon name="close" size={24} color={Colors.GRAY} />
      </Touchable>
    </View>
  );
}

/**
 * Spinner and picture share the 32 by 32 `icon` style, so the text doesn't move when the state
 * changes. `words` takes the remaining width, which keeps the buttons at the end of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: space.s, paddingHorizontal: space.s },
  icon: { width: 32, height: 32 },
  words: { flex: 1 },
  failed: { color: Colors.ALERT_TEXT },
  button: { alignItems: "center" },
});
