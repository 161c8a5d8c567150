import { StyleSheet, Text, View } from "react-native";
import { Button, LockedModal, radius, space, typography, VectorIcon } from "../components";
import Colors from "../components/Colors";
import { showToast } from "../core/messages";
import { Strings, useLanguage } from "../core/texts";

interface CodeOfConductProps {
  /** Closes the pop-up. */
  showVideoCallModal: () => void;
}

/** The rules that everybody agrees to before a video call. */
export function CodeOfConductScreen({ showVideoCallModal }: CodeOfConductProps) {
  useLanguage();
  const words = Strings.CODE_OF_CONDUCT;
  const rules = [words.DETAIL_POINT_1, words.DETAIL_POINT_2, words.DETAIL_POINT_3];
  function agree() {
    showVideoCallModal();
    startCall();
  }
  return (
    <LockedModal visible label={words.TITLE} onClose={showVideoCallModal}>
      <Text role="heading" style={[typography.title, typography.centred]}>
        {words.TITLE}
      </Text>
      <Text style={[typography.body, typography.centred]}>{words.HEADER}</Text>
      {rules.map((rule) => (
        <View key={rule} style={styles.rule}>
          <VectorIcon iconType="entypo" iconName="check" iconSize={24} color={Colors.CHECK_ICON_COLOR} />
          <Text style={[typography.body, styles.words]}>{rule}</Text>
        </View>
      ))}
      <Text style={[typography.small, typography.centred]}>{words.DETAIL_POINT_4}</Text>
      <Button onPress={agree} style={styles.button}>
        <Text style={[typography.strong, typography.centred]}>{words.OK_GOT_IT}</Text>
      </Button>
    </LockedModal>
  );
}

/** Here the call itself takes over, as soon as the app can make one. */
const startCall = () => showToast(Strings.APP_NOTICES.ON_ITS_WAY, { long: true });

const styles = StyleSheet.create({
  rule: { flexDirection: "row", gap: space.s },
  words: { flex: 1 },
  button: { minHeight: 48, borderRadius: radius.pill, backgroundColor: Colors.LOGO },
});
