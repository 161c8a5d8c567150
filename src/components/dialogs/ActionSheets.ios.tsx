import { ActionSheetIOS } from "react-native";
import type { ActionSheet } from "./ActionSheets";

/** iOS draws its own sheet, and answers once it is gone: a picker may open right away. */
export const chooseFrom = (sheet: ActionSheet) =>
  new Promise<number>((answer) => ActionSheetIOS.showActionSheetWithOptions(sheet, answer));

export const ActionSheets = () => null;
