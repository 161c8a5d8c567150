/*
 * Styles for an area chart, its axes and its pointer, with sizes worked out once when the module
 * loads. The drawing area's width and height are exported as plain numbers, so that code outside
 * the style sheet can use the same values. A later rotation or window resize doesn't change them.
 */
import { fontMaker } from "../../core/formatting";
import Colors, { withAlpha } from "../Colors";
import { fontSize, radius, space } from "../spacing";
import { sheet, startWindow } from "./sheet";

/** What the chart of a goal's progress has for its drawing, without its axes. */
export const graphWidth = startWindow.width - 92;
/**
 * Also the height of the y-axis icon column, which must match it to stay aligned. The placeholder
 * is 30 lower, at 170.
 */
export const graphHeight = 200;

const label = { ...fontMaker("regular"), color: Colors.SUBTITLE_TEXT, fontSize: fontSize.xs } as const;
/**
 * A radius of half the size makes a circle: 10 gives a 10 by 10 box with radius 5.
 */
const round = (size: number) => ({ width: size, height: size, borderRadius: size / 2 });

/**
 * The blinker starts at opacity 0, so it stays invisible until a later style raises it.
 */
export const areaChart = sheet({
  areaChartContainer: { flexDirection: "row", padding: space.s },
  areaChartYAxisIcons: { height: graphHeight, justifyContent: "space-between", alignItems: "center" },
  areaChartXAxisContainer: { flexDirection: "row", justifyContent: "space-between", paddingTop: space.xs },
  areaChartXAxisText: label,
  areaChartGradientBG: { width: "90%" },
  areaChartPointer: { ...round(10), backgroundColor: Colors.DASHBOARD_BTN },
  areaChartBlinker: { ...round(20), backgroundColor: withAlpha(Colors.DASHBOARD_BTN, "40"), opacity: 0 },
  areaChartContent: { flex: 1 },
  areaChartYAxisLabelContainer: { width: 40, alignItems: "center" },
  areaChartPointerLabelContainer: {
    alignItems: "center",
    padding: space.s,
    borderRadius: radius.m,
    backgroundColor: Colors.WHITE,
  },
  areaChartPointerLabelText: label,
  areaChartPointerLabelValue: { ...fontMaker("semibold"), color: Colors.BLACK, fontSize: fontSize.s },
  areaChartPlaceholder: {
    width: graphWidth * 0.79,
    height: graphHeight - 30,
    alignItems: "center",
    justifyContent: "center",
  },
});
