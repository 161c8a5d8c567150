/*
 * Styles for a slider: its pages, their texts and buttons, and the row of dots. Page width and
 * picture size are computed once from the window at start and don't follow a rotation.
 */
import { fontMaker } from "../../core/formatting";
import Colors, { withAlpha } from "../Colors";
import { fontSize, space, touchSize } from "../spacing";
import { sheet, startWindow } from "./sheet";

/**
 * Side of the square picture, set by the tighter dimension: a 400 by 800 window gives min(280,
 * 320) = 280, an 800 by 400 one min(560, 160) = 160.
 */
const picture = Math.min(startWindow.width * 0.7, startWindow.height * 0.4);
/**
 * Holds size and border for both states, which differ only in fill, so the row doesn't shift when
 * the page changes.
 */
const dot = {
  width: 12,
  height: 12,
  borderWidth: 1,
  borderRadius: 6,
  borderColor: withAlpha(Colors.DASHBOARD_BTN, "50"),
} as const;

/**
 * `slide` styles the scrolled content: `flexGrow` lets a short page fill the view and be centred,
 * while a long one grows past it and scrolls.
 */
export const slides = sheet({
  container: { flex: 1, alignItems: "center", backgroundColor: Colors.WHITE },
  slideWrapper: { width: startWindow.width },
  slide: { flexGrow: 1, alignItems: "center", justifyContent: "center", padding: space.l },
  slideTitle: { ...fontMaker("bold"), color: Colors.LOGO, fontSize: fontSize.xl, textAlign: "center" },
  slideBannerImageWrapper: { width: picture, height: picture, marginVertical: space.m },
  slideDescriptionWrapper: { gap: space.m },
  slideDescription: {
    ...fontMaker("regular"),
    color: Colors.BLACK,
    fontSize: fontSize.m,
    lineHeight: 24,
    textAlign: "center",
  },
  slideButton: {
    flexDirection: "row",
    alignSelf: "flex-end",
    alignItems: "center",
    minHeight: touchSize,
    paddingHorizontal: space.l,
  },
  slideButtonText: { ...fontMaker("semibold"), color: Colors.BLACK, fontSize: fontSize.m },
  sliderPaginationContainer: { flexDirection: "row", alignItems: "center", justifyContent: "center" },
  skipButtonWrapper: { minHeight: touchSize, alignItems: "center", justifyContent: "center" },
  skipButton: { ...fontMaker("regular"), color: withAlpha(Colors.BLACK, "60"), fontSize: fontSize.m },
  sliderDot: dot,
  sliderActiveDot: { backgroundColor: Colors.DASHBOARD_BTN },
  sliderInactiveDot: { backgroundColor: Colors.transparent },
});
