import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { fontMaker } from "../../core/formatting";
import Colors from "../Colors";
import { Icon, type IconName } from "../icons/Icon";
import { fontSize, space } from "../spacing";

export type LineIcon = IconName<"awesome">;

interface IconLineProps {
  icon?: LineIcon;
  iconSize?: number;
  iconAccessibilityLabel?: string;
  color?: string;
  /** The field. Use the style `iconLine.field`. */
  children: ReactNode;
}

/** Layout of a field with an icon and a line below it. */
export function IconLine({ icon, iconSize = 22, iconAccessibilityLabel, color, children }: IconLineProps) {
  return (
    <View style={iconLine.row}>
      {icon && (
        <View style={iconLine.icon}>
          <Icon
            set="awesome"
            name={icon}
            size={iconSize}
            color={color ?? Colors.SEPARATOR_COLOR}
            aria-label={iconAccessibilityLabel}
          />
        </View>
      )}
      <View style={iconLine.place}>{children}</View>
    </View>
  );
}

export const iconLine = StyleSheet.create({
  row: { flexDirection: "row", alignSelf: "stretch", marginBottom: space.m },
  icon: { width: 30, height: 50, alignItems: "center", justifyContent: "center" },
  place: { flex: 1 },
  field: {
    ...fontMaker("regular"),
    minHeight: 50,
    paddingHorizontal: space.s,
    borderBottomWidth: 1,
    borderBottomColor: Colors.SEPARATOR_COLOR,
    outlineColor: Colors.LIGHT_BLUE,
    color: Colors.BLACK,
    fontSize: fontSize.m,
  },
  // Aligns the first line of text with the icon.
  lines: { paddingVertical: 13, lineHeight: 24, textAlignVertical: "top" },
});
