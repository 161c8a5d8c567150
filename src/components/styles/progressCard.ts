/*
 * Styles for a card as wide as the window at start, with a centred title and a rounded progress
 * bar.
 */
import { fontMaker } from "../../core/formatting";
import Colors from "../Colors";
import { fontSize, space } from "../spacing";
import { sheet, startWindow } from "./sheet";

/**
 * The bar's wrapper clips its content, so a partly filled bar can't stick out of the rounded
 * corners.
 */
export const progressCard = sheet({
  progessCardWrapper: { width: startWindow.width, paddingVertical: space.m, alignItems: "center" },
  progessCardTitle: {
    ...fontMaker("semibold"),
    marginBottom: space.s,
    color: Colors.BLACK,
    fontSize: fontSize.m,
    textAlign: "center",
  },
  progessBarWrapper: { width: "80%", borderRadius: 8, overflow: "hidden" },
  progessBar: { height: 16, borderRadius: 8 },
});
