import { StyleSheet } from "react-native";
import { space } from "../components";
import Colors from "../components/Colors";

/** For links, edit buttons and active likes. */
export const forumBlue = "#1A5CB5";

/** White cards with the screen's full width on a grey background. */
export const CommunityStyles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: Colors.QK_BACKGROUND },
  // A margin, not the list's `gap`: a virtualised list loses the gaps of the cards that it unmounts.
  card: { marginTop: space.s, backgroundColor: Colors.WHITE },
  // The row of buttons at a card's lower edge
  actions: {
    flexDirection: "row",
    flexWrap: "wrap",
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: Colors.SEPARATOR_COLOR,
  },
  // Two buttons per row; large fonts wrap them.
  action: { flexGrow: 1, minWidth: "50%", maxWidth: "100%" },
  /** Space after a list, so that the floating button doesn't cover the last card. */
  underButton: { height: 80 },
});
