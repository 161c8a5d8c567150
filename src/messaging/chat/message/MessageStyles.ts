import { PixelRatio, StyleSheet } from "react-native";
import Colors from "../../../components/Colors";
import { fontSize, radius, space } from "../../../components/spacing";
import { fontMaker } from "../../../core/formatting";

const theirs = "rgba(135,206,235,0.521)";
const own = "#eff0f1";
const checking = "#6f42c1";
const attention = "#f76969";
const alarm = "#e28834";

/** Maximum width of a bubble: a readable line length at the user's font size. */
export const widest = 260 * Math.max(1, PixelRatio.getFontScale());

export const faceSize = 40;

const rowPadding = { paddingHorizontal: 15, paddingVertical: 2 } as const;

const text = { ...fontMaker("regular"), fontSize: 15, lineHeight: 21, color: "#000" } as const;
const bubble = {
  maxWidth: "100%",
  paddingVertical: 8,
  paddingHorizontal: 12,
  borderRadius: radius.l,
} as const;

const boxEdge = 5;
/** The room inside a moderation notice. */
export const widestInBox = widest - 2 * bubble.paddingHorizontal - boxEdge;

export const MessageStyles = StyleSheet.create({
  // Rows and authors
  row: { flexDirection: "row", gap: 10, ...rowPadding },
  ownRow: {
    alignSelf: "flex-end",
    alignItems: "flex-end",
    width: "100%",
    maxWidth: widest + 2 * rowPadding.paddingHorizontal,
    gap: space.xs,
    ...rowPadding,
  },
  rowWithHeading: { paddingTop: 14 },
  opacityBackground: { backgroundColor: "rgba(135,206,235,0.2)" },
  pressedRow: { opacity: 0.9 },
  tavoraImage: { width: faceSize, height: faceSize, borderRadius: faceSize / 2 },
  said: { flex: 1, alignItems: "flex-start", maxWidth: widest, gap: space.xs },
  saidBelow: { marginLeft: faceSize + 10 },
  textName: { ...fontMaker("bold"), fontSize: fontSize.m, lineHeight: 22, color: Colors.BLACK },
  textDate: { ...fontMaker("regular"), fontSize: 13, color: Colors.GRAY },

  // Bubbles: the square corner points to the author
  bubble: { ...bubble, backgroundColor: theirs, borderTopLeftRadius: 0 },
  newBubble: { ...bubble, backgroundColor: own, borderBottomRightRadius: 0 },
  // VoiceOver skips elements without a size.
  spokenOnly: { position: "absolute", right: 0, bottom: 0, width: 1, height: 1 },
  clockIcon: { alignSelf: "flex-end" },
  pendingText: { ...fontMaker("bold"), fontSize: fontSize.xs, color: checking },
  approvedText: { ...fontMaker("bold"), fontSize: fontSize.xs, color: "green" },

  // `minHeight` keeps empty lines visible.
  text: { ...text, minHeight: text.lineHeight },
  linkStyle: { color: Colors.LINK, textDecorationLine: "underline" },
  flaggedText: { color: "#000", backgroundColor: "#000" },
  refusal: { ...text, ...fontMaker("italic"), color: Colors.GRAY },

  // Moderation notices
  moderationBoxLeftContainer: {
    ...bubble,
    gap: space.xs,
    backgroundColor: "#f8f8f8",
    borderTopLeftRadius: 0,
    borderRightWidth: boxEdge,
    borderRightColor: attention,
  },
  moderationBoxRightContainer: {
    borderTopLeftRadius: radius.l,
    borderBottomRightRadius: 0,
    borderRightWidth: 0,
    borderLeftWidth: boxEdge,
    borderLeftColor: attention,
  },
  textModeration: { ...text, ...fontMaker("bold"), fontSize: fontSize.s },
  moderationText: { ...text, fontSize: fontSize.s, lineHeight: 20, color: Colors.ALERT_TEXT },

  media: {
    maxWidth: "100%",
    borderRadius: radius.l,
    overflow: "hidden",
    backgroundColor: Colors.IMAGE_BACKGROUND_COLOR,
  },
  picture: { aspectRatio: 1.1 },
  img: { width: "100%", height: "100%" },
  // Semi-transparent over a dark background, so that the white play icon is visible on any picture.
  preview: { ...StyleSheet.absoluteFill, opacity: 0.7 },
  stage: {
    aspectRatio: 1.6,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: Colors.HEADER_COLOUR,
  },
  attachmentContainer: {
    flexDirection: "row",
    alignItems: "center",
    gap: space.s,
    maxWidth: "100%",
    paddingVertical: space.s,
    paddingLeft: 12,
    paddingRight: space.xs,
    borderWidth: 1,
    borderColor: Colors.SEPARATOR_COLOR,
    borderRadius: radius.l,
    backgroundColor: Colors.WHITE,
  },
  fileNameContainer: { flexShrink: 1 },
  buttonContainer: { alignItems: "center" },
  downloadIconStyle: { width: 40, height: 40 },

  // Lines across the conversation: days, calls, answers to appointments
  sectionListFooter: { alignItems: "center", justifyContent: "center", marginVertical: 10 },
  sectionListFooterSeparator: {
    position: "absolute",
    width: "90%",
    height: 1,
    backgroundColor: Colors.SEPARATOR_COLOR,
  },
  sectionListFooterText: {
    ...fontMaker("semibold"),
    maxWidth: "80%",
    paddingHorizontal: 10,
    fontSize: 13,
    textAlign: "center",
    color: "#000",
    backgroundColor: Colors.WHITE,
  },

  joinCallBubbleMessage: {
    ...bubble,
    flexDirection: "row",
    alignItems: "center",
    gap: 10,
    justifyContent: "flex-start",
    minWidth: "65%",
    borderTopLeftRadius: 0,
    backgroundColor: Colors.CALL_END_BG,
  },
  joinCallBubbleMessageSender: { borderTopLeftRadius: radius.l, borderBottomRightRadius: 0 },
  joinCallBubbleMessageWelsh: { minWidth: "85%" },
  callStatusText: { ...fontMaker("bold"), flexShrink: 1, fontSize: 15, lineHeight: 21, color: Colors.WHITE },
  callStatusTimeStamp: { ...fontMaker("regular"), fontSize: fontSize.s, color: Colors.WHITE },
  callTexts: { flexShrink: 1 },
  openCall: { backgroundColor: Colors.CALL_JOIN_BG },
  pastCall: { backgroundColor: Colors.CALL_DISABLED_BG },
  pastCallText: { color: Colors.GRAY },
  callButtonIconWrapper: { padding: 8, borderWidth: 1, borderColor: Colors.WHITE, borderRadius: radius.pill },
  joinCallBubbleMessageIcon: { width: 20, height: 20 },

  award: {
    ...bubble,
    gap: space.xs,
    borderTopLeftRadius: 0,
    borderWidth: 3,
    borderColor: alarm,
    backgroundColor: Colors.WHITE,
  },
  awardContent: { flexDirection: "row", alignItems: "center", gap: 10 },
  awardTitle: { ...text, ...fontMaker("bold") },
  awardReason: { ...text, flexShrink: 1, fontSize: fontSize.s, lineHeight: 20 },
  awardPicture: { width: 70, height: 70 },
  awardedTo: { ...fontMaker("semibold"), fontSize: fontSize.s, color: alarm },
});
