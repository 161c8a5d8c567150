import { StyleSheet, useWindowDimensions } from "react-native";
import { Strings, useLanguage } from "../../core/texts";
import Colors from "../Colors";
import { Icon } from "../icons/Icon";
import { Touchable } from "./Touchable";

// Offsets the empty space around the icon, so that it aligns with the content below.
const besideGlyph = 13;

/** Back button of the sign-in and registration screens. */
export function BackButton({ goBack }: { goBack: () => void }) {
  useLanguage();
  const { width, height } = useWindowDimensions();
  return (
    <Touchable
      aria-label={Strings.APP_NOTICES.SPOKEN.BACK}
      onPress={goBack}
      style={[styles.place, { marginTop: height * 0.05, marginLeft: width * 0.1 - besideGlyph }]}
    >
      <Icon set="awesome" name="angle-left" size={40} color={Colors.ACTION_BUTTON} />
    </Touchable>
  );
}

const styles = StyleSheet.create({ place: { alignSelf: "flex-start" } });
