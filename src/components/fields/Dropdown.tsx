import { StyleSheet, View } from "react-native";
import { fontMaker } from "../../core/formatting";
import Colors from "../Colors";
import { Icon } from "../icons/Icon";
import { fontSize, space } from "../spacing";
import { type DropdownProps, PickOne } from "./PickOne";

const rowHeight = 33 + StyleSheet.hairlineWidth;

/** A drop-down as wide as its parent. */
export const Dropdown = (props: DropdownProps) => (
  <PickOne
    {...props}
    fieldStyle={styles.field}
    textStyle={styles.text}
    rowStyle={styles.row}
    rowTextStyle={styles.rowText}
    listStyle={(props.data?.length ?? 0) > 4 && { height: 5 * rowHeight }}
    icon={<Icon name="chevron-down" size={18} color="#ccc" />}
  />
);

/** A smaller drop-down with a frame. */
export const DropdownLanding = (props: DropdownProps) => (
  <PickOne
    {...props}
    fieldStyle={styles.smallField}
    textStyle={[styles.text, styles.black]}
    rowStyle={styles.smallRow}
    rowTextStyle={styles.smallRowText}
    listStyle={[styles.smallList, (props.data?.length ?? 0) > 1 && { height: 100 }]}
    icon={
      <View>
        <Icon name="chevron-up" size={12} color="#000" />
        <Icon name="chevron-down" size={12} color="#000" />
      </View>
    }
  />
);

const styles = StyleSheet.create({
  field: {
    width: "100%",
    minHeight: 50,
    backgroundColor: Colors.WHITE,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: "#E5E5E5",
  },
  text: { ...fontMaker("regular"), color: Colors.BLACK, fontSize: fontSize.l },
  black: { color: "#000" },
  row: { minHeight: 33, justifyContent: "center", paddingHorizontal: space.s },
  rowText: { ...fontMaker("regular"), color: "#000", fontSize: fontSize.s },
  smallField: {
    width: "70%",
    minHeight: 35,
    paddingHorizontal: space.s,
    borderWidth: 1,
    borderColor: "#ccc",
    borderRadius: 5,
    backgroundColor: Colors.WHITE,
  },
  smallList: { width: "35%", backgroundColor: Colors.WHITE },
  smallRow: { paddingVertical: 10, paddingLeft: "5%" },
  smallRowText: { ...fontMaker("regular"), color: "#000", fontSize: 17 },
});
