import { StyleSheet, Text, View } from "react-native";
import { BandedPopup, space, typography, VectorIcon } from "../../components";
import Colors from "../../components/Colors";
import { Strings } from "../../core/texts";

/** Guidelines for profile pictures. */
export function PictureAdvice({ visible, onClose }: { visible: boolean; onClose: () => void }) {
  const texts = Strings.PROFILE_SCREEN;
  return (
    <BandedPopup visible={visible} title={texts.INFORMATION} onClose={onClose}>
      <Text style={typography.body}>{texts.HEADER_TITLE}</Text>
      <Text style={typography.strong}>{texts.APPROPRIATE_TEXT}</Text>
      {[texts.TAG_LINE, texts.TICK_ICON_TEXT, texts.TICK_ICON_TEXT_2].map((line) => (
        <View key={line} style={styles.line}>
          <VectorIcon iconType="entypo" iconName="check" iconSize={20} color={Colors.CHECK_ICON_COLOR} />
          <Text style={[typography.body, styles.words]}>{line}</Text>
        </View>
      ))}
      <Text style={typography.small}>{texts.BOTTOM_LINE}</Text>
    </BandedPopup>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: "row", gap: space.s },
  words: { flex: 1 },
});
