/*
 * Thanks the user by name for the completed questionnaire and leads on through onNext. The page
 * itself comes from MomentPage; only its texts, picture and button are set here.
 */
import { StyleSheet, Text } from "react-native";
import { Accent, BottomAction, MomentPage } from "../../components";
import Images from "../../components/Images";
import { fontMaker } from "../../core/formatting";
import { greetingName } from "../../core/project";
import { useAppSelector } from "../../core/state";
import { Strings } from "../../core/texts";

export function RecapScreenOne({ onNext }: { onNext: () => void }) {
  const name = useAppSelector(greetingName);
  const words = Strings.RECAP_SCREEN;
  return (
    <MomentPage
      title={[<Accent key="name">{name}</Accent>, `, ${words.THANKS_FOR_COMPLETING_OUR_EXIT_QUESTIONNAIRE}`]}
      picture={Images.BOX_SURPICE_NEW}
      pictureLabel="Banner Image"
      lines={[
        words.NOW_TIME_FOR_YOUR,
        <Text key="wrap-up" maxFontSizeMultiplier={1.2} style={styles.large}>
          {words.WRAP_UP}
        </Text>,
      ]}
      foot={<BottomAction onPress={onNext}>{words.TAP_FOR_THE_BIG_REVEAL}</BottomAction>}
    />
  );
}

/**
 * The size and line height come after the spread, so they win over those of the font. The
 * multiplier of 1.2 lets the system setting enlarge 48 to 57.6 at most.
 */
const styles = StyleSheet.create({ large: { ...fontMaker("bold"), fontSize: 48, lineHeight: 60 } });
