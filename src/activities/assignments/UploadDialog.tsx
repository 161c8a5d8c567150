import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { ConfirmDialog, FaultText, typography } from "../../components";
import { uploadOnce } from "../../core/attachments";
import type { FileData } from "../../core/device";
import { bytesConverter } from "../../core/formatting";
import { showToast } from "../../core/messages";
import { useAppDispatch } from "../../core/state";
import { Strings } from "../../core/texts";
import { getAssignmentData, uploadAssignmentFile } from "./assignments";

/** Hands in the chosen file after a yes. It stays chosen until that has worked. */
export function UploadDialog({ file, onClose }: { file: FileData; onClose: () => void }) {
  const dispatch = useAppDispatch();
  const [fault, setFault] = useState<string>();
  const texts = Strings.ASSIGNMENT_SCREEN;
  const upload = async () => {
    setFault(undefined);
    try {
      await dispatch(uploadAssignmentFile(await dispatch(uploadOnce(file, undefined, { quiet: true }))));
    } catch {
      return setFault(Strings.APP_NOTICES.UPLOAD_FAILED);
    }
    onClose();
    showToast(texts.ASSIGNMENT_UPLOADED_SUCCESSFULLY_TOAST, { long: true });
    dispatch(getAssignmentData());
  };
  return (
    <ConfirmDialog
      visible
      // An iPhone is still sliding its file picker away, and would forget a pop-up that asks for the same place.
      above
      title={texts.DO_YOU_WANT_TO_UPLOAD_ASSIGNMENT}
      cancelText={texts.CANCEL}
      onCancel={onClose}
      confirmText={texts.UPLOAD}
      onConfirm={upload}
    >
      <View style={styles.file}>
        <Text numberOfLines={2} style={[typography.body, typography.centred]}>
          {`${file.filename} ${bytesConverter(file.size)}`}
        </Text>
        <FaultText>{fault}</FaultText>
      </View>
    </ConfirmDialog>
  );
}

const styles = StyleSheet.create({ file: { alignItems: "center" } });
