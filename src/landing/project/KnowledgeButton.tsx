import { StyleSheet } from "react-native";
import { Draggable, radius, Touchable } from "../../components";
import Colors from "../../components/Colors";
import Images from "../../components/Images";
import Picture from "../../components/Picture";
import { Constants } from "../../core/Constants";
import { navigationRef } from "../../core/navigation";

// From the home screen, articles can only be read, not attached to a message.
const openKnowledge = () =>
  navigationRef.navigate("OrvellKnowledgeScreen", { screen: Constants.LANDING_SCREEN });

/** A draggable button that opens the knowledge base. */
export const KnowledgeButton = () => (
  <Draggable style={styles.place}>
    <Touchable aria-label="Orvell Knowledge" onPress={openKnowledge} style={styles.button}>
      <Picture of={Images.ORVELL_KNOWLEDGE} style={styles.picture} />
    </Touchable>
  </Draggable>
);

/** In points. Content at the top of a page must leave this much room. */
export const knowledgeButtonWidth = 48;

const styles = StyleSheet.create({
  place: { top: 8, right: 5 },
  button: {
    width: 50,
    height: 50,
    alignItems: "center",
    borderRadius: radius.pill,
    backgroundColor: Colors.WHITE,
    boxShadow: "0 2px 8px rgba(0, 0, 0, 0.25)",
  },
  picture: { width: 45, height: 45 },
});
