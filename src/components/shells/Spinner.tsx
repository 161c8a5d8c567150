import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Strings, useLanguage } from "../../core/texts";
import { spokenName } from "../../platform/views/spokenName";
import Colors from "../Colors";
import { useProjectColour } from "../projectColour";
import { radius, space } from "../spacing";
import { controls } from "../styles/controls";

/** The turning ring in the project's colour. */
export function Ring({ color = Colors.LOGO, style }: { color?: string; style?: StyleProp<ViewStyle> }) {
  useLanguage();
  const projectColour = useProjectColour(color);
  const spoken = Strings.APP_NOTICES.LOADING;
  return <ActivityIndicator size="large" color={projectColour} style={style} {...spokenName(spoken)} />;
}

/** Covers its parent while something runs, so that nothing underneath can be pressed. */
export const Spinner = ({ animating, color }: { animating: boolean; color?: string }) =>
  animating ? (
    <View style={controls.spinnerStyle} accessibilityViewIsModal>
      <Ring color={color} style={styles.plate} />
    </View>
  ) : null;

/** The same at the foot of a list, covering nothing. */
export const PaginationSpinner = ({ animating }: { animating: boolean }) =>
  animating ? <Ring color={Colors.PAGINATION_SPINNER} style={controls.paginationSpinner} /> : null;

const styles = StyleSheet.create({
  // The ring has the colour of the buttons that it may lie over.
  plate: {
    padding: space.s,
    borderRadius: radius.pill,
    backgroundColor: Colors.WHITE,
    boxShadow: "0 2px 8px rgba(0, 0, 0, 0.2)",
  },
});
