import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { ConfirmDialog, FaultText, typography } from "../../components";
import type { FileData } from "../../core/device";
import { bytesConverter } from "../../core/formatting";
import { showToast } from "../../core/messages";
import { heardBeforeLeaving } from "../../core/running";
import { useAppDispatch } from "../../core/state";
import { Strings } from "../../core/texts";
import { useUpload } from "../../core/useUpload";
import { getAssignmentData, uploadAssignmentFile } from "./assignments";

/** Asks for confirmation and uploads the file. After a failure the file stays selected for a retry. */
export function UploadDialog({ file, onClose }: { file: FileData; onClose: () => void }) {
  const dispatch = useAppDispatch();
  const [fault, setFault] = useState<string>();
  const { upload, cancel } = useUpload(onClose);
  const texts = Strings.ASSIGNMENT_SCREEN;
  const handIn = async () =>
    dispatch(uploadAssignmentFile(await dispatch(upload(file, undefined, { quiet: true }))));
  const confirm = async () => {
    setFault(undefined);
    try {
      await heardBeforeLeaving(handIn(), { showsRefusal: true });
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
      // iOS can't present two modals at once, and the file picker is still being dismissed.
      above
      title={texts.DO_YOU_WANT_TO_UPLOAD_ASSIGNMENT}
      cancelText={texts.CANCEL}
      onCancel={onClose}
      onInterrupt={cancel}
      confirmText={texts.UPLOAD}
      onConfirm={confirm}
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
