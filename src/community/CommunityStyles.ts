import { StyleSheet } from "react-native";
import { space } from "../components";
import Colors from "../components/Colors";

/** What can be followed or edited, and what the user likes. */
export const forumBlue = "#1A5CB5";

/** White cards as wide as the phone, on a grey ground. */
export const CommunityStyles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: Colors.QK_BACKGROUND },
  // The distance belongs to each card: a long list would lose a gap with each card that it stops drawing.
  card: { marginTop: space.s, backgroundColor: Colors.WHITE },
  // Along a card's lower edge
  actions: {
    flexDirection: "row",
    flexWrap: "wrap",
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: Colors.SEPARATOR_COLOR,
  },
  // Two share a line, unless large letters leave no room for that.
  action: { flexGrow: 1, minWidth: "50%", maxWidth: "100%" },
  /** After a list: its last card can be scrolled out from under the floating button. */
  underButton: { height: 80 },
});
