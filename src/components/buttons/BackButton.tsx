import { StyleSheet, useWindowDimensions } from "react-native";
import { Strings, useLanguage } from "../../core/texts";
import Colors from "../Colors";
import { Icon } from "../icons/Icon";
import { Touchable } from "./Touchable";

// The chevron is narrower than its square: it stands in line with what is below it.
const besideGlyph = 13;

/** The chevron that leads back from the screens before the app itself. */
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
