import { StyleSheet, Text, View } from "react-native";
import { BandedPopup, MainButton, space, typography, VectorIcon } from "../components";
import Colors from "../components/Colors";
import { useAppDispatch } from "../core/state";
import { Strings, useLanguage } from "../core/texts";
import { callMayBegin } from "./call/callMayBegin";
import { beginCall } from "./call/status";
import type { CalledChannel } from "./records";

interface CodeOfConductProps {
  channel: CalledChannel;
  /** Closes the pop-up. */
  showVideoCallModal: () => void;
}

export function CodeOfConductScreen({ channel, showVideoCallModal }: CodeOfConductProps) {
  useLanguage();
  const dispatch = useAppDispatch();
  const words = Strings.CODE_OF_CONDUCT;
  const rules = [words.DETAIL_POINT_1, words.DETAIL_POINT_2, words.DETAIL_POINT_3];
  function agree() {
    // Check again: the rules may have been open for hours.
    if (dispatch(callMayBegin())) dispatch(beginCall(channel));
    showVideoCallModal();
  }
  return (
    <BandedPopup
      title={words.TITLE}
      onClose={showVideoCallModal}
      footer={
        <MainButton color={Colors.LOGO} onPress={agree}>
          {words.OK_GOT_IT}
        </MainButton>
      }
    >
      <Text style={[typography.body, typography.centred]}>{words.HEADER}</Text>
      {rules.map((rule) => (
        <View key={rule} style={styles.rule}>
          <VectorIcon iconType="entypo" iconName="check" iconSize={24} color={Colors.CHECK_ICON_COLOR} />
          <Text style={[typography.body, styles.words]}>{rule}</Text>
        </View>
      ))}
      <Text style={[typography.small, typography.centred]}>{words.DETAIL_POINT_4}</Text>
    </BandedPopup>
  );
}

const styles = StyleSheet.create({
  rule: { flexDirection: "row", gap: space.s },
  words: { flex: 1 },
});
