/*
 * Draws the top bar of a pop-up, with a title and a close button on a coloured background. It
 * keeps no state: closing is left to `onClose`.
 */
import { StyleSheet, Text, View } from "react-native";
import { Strings, useLanguage } from "../../core/texts";
import { Touchable } from "../buttons/Touchable";
import Colors from "../Colors";
import { Icon } from "../icons/Icon";
import { inkOn } from "../projectColour";
import { space } from "../spacing";
import { typography } from "../typography";

interface PopupHeaderProps {
  title: string;
  onClose: () => void;
  /** Six-digit hex. */
  color?: string;
}

export function PopupHeader({ title, onClose, color = Colors.WHITE }: PopupHeaderProps) {
  useLanguage();
  // Title and cross share this colour, which follows the background, so a caller sets only
  // `color`.
  const ink = inkOn(color);
  return (
    <View style={[styles.bar, { backgroundColor: color }]}>
      <Text role="heading" style={[typography.heading, styles.title, { color: ink }]}>
        {title}
      </Text>
      <Touchable aria-label={Strings.APP_NOTICES.SPOKEN.CLOSE} onPress={onClose} style={styles.cross}>
        <Icon name="close" size={24} color={ink} />
      </Touchable>
    </View>
  );
}

/**
 * The title takes the remaining width, which pushes the cross to the right edge. 55 is only a
 * minimum: a title that wraps makes the bar taller.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: "row",
    alignItems: "center",
    minHeight: 55,
    paddingLeft: space.m,
    paddingRight: space.xs,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Colors.CHANNEL_SEPARATOR_COLOR,
  },
  title: { flex: 1, paddingVertical: space.s },
  cross: { alignItems: "center" },
});
