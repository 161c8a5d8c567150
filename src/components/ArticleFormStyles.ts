import { StyleSheet } from "react-native";
import { fontMaker } from "../core/formatting";
import { fontSize } from "./spacing";
import { startWindow } from "./styles/sheet";

/** Shared by the forms and lists of articles and by the list of threads. */
const ArticleFormStyles = StyleSheet.create({
  container: {
    flex: 1,
    alignSelf: "center",
    justifyContent: "space-between",
    width: startWindow.width * 0.9,
    marginBottom: 10,
    backgroundColor: "#fff",
  },
  touchableStyle: { flexDirection: "row", alignItems: "center", minHeight: 50 },
  addSectionButtonText: {
    ...fontMaker("semibold"),
    marginVertical: 10,
    fontSize: fontSize.m,
    textAlign: "center",
  },
  buttonText: { ...fontMaker("semibold"), width: 50, fontSize: fontSize.m, textAlign: "center" },
  uploadImageButton: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    width: startWindow.width * 0.9,
    borderWidth: 1,
    borderRadius: 2,
    backgroundColor: "#fff",
  },
  textStyle: { ...fontMaker("bold"), fontSize: 20 },
  containerStyle: { flex: 1, backgroundColor: "#E5E5E5" },
  recordView: { alignItems: "center", margin: 10 },
  recordText: { ...fontMaker("bold"), fontSize: 20 },
});

export default ArticleFormStyles;
