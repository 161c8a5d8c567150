import { StyleSheet } from "react-native";
import { controls } from "./styles/controls";
import { headerButtons } from "./styles/headerButtons";
import { checkList, pickList } from "./styles/pickList";
import { slides } from "./styles/slides";

/** Styles shared by several features. Sizes relative to the window are computed once, when the app starts. */
const CommonStyles = StyleSheet.create({
  ...controls,
  ...headerButtons,
  ...pickList,
  ...checkList,
  ...slides,
});

export default CommonStyles;
