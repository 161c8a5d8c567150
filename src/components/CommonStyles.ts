import { StyleSheet } from "react-native";
import { controls } from "./styles/controls";
import { headerButtons } from "./styles/headerButtons";
import { checkList, pickList } from "./styles/pickList";
import { slides } from "./styles/slides";

/** Styles that screens of several features share. Shares of the window are taken when the app starts. */
const CommonStyles = StyleSheet.create({
  ...controls,
  ...headerButtons,
  ...pickList,
  ...checkList,
  ...slides,
});

export default CommonStyles;
