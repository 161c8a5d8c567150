import { StyleSheet, Text } from "react-native";
import { LockedModal, MainButton, space, typography } from "../components";
import Colors from "../components/Colors";
import Images from "../components/Images";
import Picture from "../components/Picture";
import { Strings, useLanguage } from "../core/texts";

interface CongraluationBadgeProps {
  modalVisible: boolean;
  batchModalPress: () => void;
}

/** Congratulates a mentee on a new badge. */
export function CongraluationBadge({ modalVisible, batchModalPress }: CongraluationBadgeProps) {
  useLanguage();
  const { CONGRATULATIONS, YOU_HAVE_EARNED_NEW_BADGE, GOT_IT } = Strings.MESSAGE_SCREEN;
  return (
    <LockedModal
      visible={modalVisible}
      label={CONGRATULATIONS}
      onClose={batchModalPress}
      style={styles.content}
    >
      <Picture of={Images.TROPHY} label={Strings.BADGE_VIEWS.TROPHY} style={styles.trophy} />
      <Text
        role="heading"
        // A long Welsh word, which large fonts would cut off on small phones.
        numberOfLines={1}
        adjustsFontSizeToFit
        style={[typography.title, typography.centred]}
      >
        {CONGRATULATIONS}
      </Text>
      <Text style={[typography.body, typography.centred]}>{YOU_HAVE_EARNED_NEW_BADGE}</Text>
      <MainButton color={Colors.TITLE_TEXT} onPress={batchModalPress} style={styles.button}>
        {GOT_IT}
      </MainButton>
    </LockedModal>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: "center", gap: space.s },
  trophy: { width: 200, height: 200 },
  button: { minWidth: 160, marginTop: space.s },
});
