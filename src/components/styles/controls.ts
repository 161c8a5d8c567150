/*
 * Styles for basic controls: spinners, text fields, buttons and the safe area. Colours are written
 * out here instead of coming from `Colors`, so a change of the palette doesn't reach them.
 */
import { StyleSheet } from "react-native";
import { fontMaker } from "../../core/formatting";
import { fontSize, radius, space } from "../spacing";

/**
 * `spinnerStyle` pins all four edges, so it covers its parent without taking space in the layout.
 * `textAlignVertical` matters on Android, where text in a tall field would otherwise start at
 * mid-height.
 */
export const controls = StyleSheet.create({
  spinnerStyle: {
    position: "absolute",
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    alignItems: "center",
    justifyContent: "center",
  },
  paginationSpinner: { paddingVertical: space.m },
  inputStyle: {
    ...fontMaker("regular"),
    width: "100%",
    height: 45,
    paddingHorizontal: space.s,
    borderWidth: 1,
    borderColor: "#ccc",
    borderRadius: radius.s,
    backgroundColor: "#fff",
    color: "#000",
    fontSize: fontSize.l,
  },
  textAreaStyle: {
    ...fontMaker("regular"),
    maxHeight: 120,
    paddingHorizontal: space.s,
    paddingVertical: space.s,
    backgroundColor: "#FAFAFA",
    color: "#000",
    fontSize: fontSize.m,
    textAlignVertical: "top",
  },
  button: {
    width: "100%",
    minHeight: 50,
    borderRadius: radius.s,
    backgroundColor: "#fff",
    alignItems: "center",
    justifyContent: "center",
  },
  safeAreaConatiner: { flex: 1 },
  safeAreaView: { padding: space.m, backgroundColor: "#E2E7ED" },
});
