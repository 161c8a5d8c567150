/*
 * Runs the onboarding slides inside a box of fixed height, with three generated slides and a toast
 * when the end is pressed.
 */
import { StyleSheet, View } from "react-native";
import { showToast } from "../../core/messages";
import { Strings } from "../../core/texts";
import Images from "../Images";
import { OnboardingScreen } from "../slides/OnboardingScreen";

/**
 * The numbers 1 to 3 are also the keys into introSlideImages, with NO_IMAGE used where a key has
 * no picture. Only slide 1 gets a welcomeQuote; the others pass undefined.
 */
export const SlideSection = () => (
  <View style={styles.screen}>
    <OnboardingScreen
      onboardingData={[1, 2, 3].map((number) => ({
        title: Strings.GROUP_CHANNEL_TITLE,
        welcomeQuote: number === 1 ? Strings.WHOOPS : undefined,
        bannerImage: Images.introSlideImages[number] ?? Images.NO_IMAGE,
        description: [Strings.GROUP_CHANNEL_MESSAGE, Strings.START_MENTORING_JOURNEY_MESSAGE],
      }))}
      endSlideTitle={Strings.ALERT_MESSAGES.DONE}
      handleEndPress={() => showToast("The end")}
    />
  </View>
);

const styles = StyleSheet.create({ screen: { alignSelf: "stretch", height: 520 } });
