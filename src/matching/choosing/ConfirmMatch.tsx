import { StyleSheet, Text } from "react-native";
import { Strong, typography } from "../../components";
import Colors from "../../components/Colors";
import { Dialog } from "../../components/dialogs/Dialog";
import Images from "../../components/Images";
import Picture from "../../components/Picture";
import { Strings } from "../../core/texts";

interface ConfirmMatchProps {
  visible: boolean;
  onCancel: () => void;
  onConfirm: () => void;
}

/** Not dismissible by a press outside: a mentee can't undo a match. */
export function ConfirmMatch({ visible, onCancel, onConfirm }: ConfirmMatchProps) {
  const words = Strings.MENTOR_DETAIL;
  return (
    <Dialog
      visible={visible}
      title={words.READY_TO_MATCHED}
      buttons={[
        { text: words.CANCEL, onPress: onCancel, color: Colors.ALERT_TEXT },
        { text: words.CONFIRM, onPress: onConfirm, color: Colors.CALL_JOIN_BG },
      ]}
    >
      <Picture of={Images.CONFIRM} style={styles.picture} />
      <Text style={[typography.body, typography.centred]}>
        <Strong>{words.CONFIRM_CHOICES1}</Strong> {words.CONFIRM_CHOICES2}
      </Text>
      <Text style={[typography.body, typography.centred]}>{words.MESSAGE}</Text>
    </Dialog>
  );
}

const styles = StyleSheet.create({ picture: { alignSelf: "center", width: 150, height: 150 } });
