/*
 * Shows two full-page moments in boxes of fixed height: a welcome with a draggable shortcut on
 * top, and a farewell with back and next steps at its foot. The texts come from the shared
 * strings, and one short delay stands behind the reload and the buttons.
 */
import { StyleSheet, Text, View } from "react-native";
import { showToast } from "../../core/messages";
import { Strings } from "../../core/texts";
import { BottomSteps } from "../buttons/BottomAction";
import { MainButton } from "../buttons/MainButton";
import { Touchable } from "../buttons/Touchable";
import { Draggable } from "../controls/Draggable";
import Images from "../Images";
import Picture from "../Picture";
import { MomentPage } from "../shells/MomentPage";
import { radius } from "../spacing";
import { typography } from "../typography";

/**
 * Returns a promise that settles after 600 ms, which gives pull to refresh and the buttons a wait
 * to show. It changes no data.
 */
const reload = () => new Promise((resolve) => setTimeout(resolve, 600));

export function MomentSection() {
  // The welcome title is a plain template string, while the farewell title puts an element in
  // place of name, so that "Mia" can have its own text style. The element carries a key because
  // React asks for one on elements placed in an array.
  const { MENTEE_TYPEFORM, OFF_BOARDING_SCREEN } = Strings;
  return (
    <>
      <View style={styles.screen}>
        <MomentPage
          title={`${MENTEE_TYPEFORM.WELCOME} Mia!`}
          lead={[MENTEE_TYPEFORM.INFO_TEXT]}
          picture={Images.MMT}
          lines={[MENTEE_TYPEFORM.TELL_MENTEES]}
          onReload={reload}
        >
          <MainButton onPress={reload}>{MENTEE_TYPEFORM.LETS_GET_STARTED}</MainButton>
        </MomentPage>
        <Draggable style={styles.knowledge}>
          <Touchable aria-label="Orvell Knowledge" onPress={() => showToast("Orvell Knowledge")}>
            <Picture of={Images.ORVELL_KNOWLEDGE} style={styles.picture} />
          </Touchable>
        </Draggable>
      </View>
      <View style={styles.screen}>
        <MomentPage
          title={Strings.formatString(OFF_BOARDING_SCREEN.THANK_YOU, {
            name: (
              <Text key="name" style={typography.title}>
                Mia
              </Text>
            ),
          })}
          picture={Images.OFF_BOARDING_SCREEN_ONE}
          lines={[OFF_BOARDING_SCREEN.WE_HOPE_YOU_HAVE_ENJOYED_YOUR_MENTORING_EXPERIENCE_WITH_US]}
          foot={
            <BottomSteps
              back={{ title: Strings.APP_NOTICES.SPOKEN.BACK, onPress: reload }}
              next={{ title: OFF_BOARDING_SCREEN.GOODBYE_MESSAGE_TO_MENTOR, onPress: reload }}
            />
          }
        />
      </View>
    </>
  );
}

/**
 * The screen height bounds pages that would otherwise be laid out for a whole device. The
 * shortcut's picture takes up 45 + 2 × 2.5 = 50 in each direction, so a change to its size or
 * margin also changes the round backing around it.
 */
const styles = StyleSheet.create({
  screen: { alignSelf: "stretch", height: 560 },
  knowledge: {
    top: 25,
    right: 5,
    borderRadius: radius.pill,
    backgroundColor: "#fff",
    boxShadow: "0 2px 8px rgba(0, 0, 0, 0.25)",
  },
  picture: { width: 45, height: 45, margin: 2.5 },
});
