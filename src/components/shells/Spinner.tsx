import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Strings, useLanguage } from "../../core/texts";
import { spokenName } from "../../platform/views/spokenName";
import Colors from "../Colors";
import { useProjectColour } from "../projectColour";
import { radius, space } from "../spacing";
import { controls } from "../styles/controls";

export function Ring({ color = Colors.LOGO, style }: { color?: string; style?: StyleProp<ViewStyle> }) {
  useLanguage();
  const projectColour = useProjectColour(color);
  const spoken = Strings.APP_NOTICES.LOADING;
  return <ActivityIndicator size="large" color={projectColour} style={style} {...spokenName(spoken)} />;
}

/** Covers its parent and blocks touches while something is running. */
export const Spinner = ({ animating, color }: { animating: boolean; color?: string }) =>
  animating ? (
    <View style={controls.spinnerStyle} accessibilityViewIsModal>
      <Ring color={color} style={styles.plate} />
    </View>
  ) : null;

/** For the end of a list. Doesn't block touches. */
export const PaginationSpinner = ({ animating }: { animating: boolean }) =>
  animating ? <Ring color={Colors.PAGINATION_SPINNER} style={controls.paginationSpinner} /> : null;

const styles = StyleSheet.create({
  // White plate: the spinner may lie over buttons of the same colour.
  plate: {
    padding: space.s,
    borderRadius: radius.pill,
    backgroundColor: Colors.WHITE,
    boxShadow: "0 2px 8px rgba(0, 0, 0, 0.2)",
  },
});
