import { ActionSheetIOS } from "react-native";
import type { ActionSheet } from "./ActionSheets";

/** iOS has a native sheet. Resolves after it has closed, so that a picker can open at once. */
export const chooseFrom = (sheet: ActionSheet) =>
  new Promise<number>((answer) => ActionSheetIOS.showActionSheetWithOptions(sheet, answer));

export const ActionSheets = () => null;
