import { ActivityIndicator, View } from "react-native";
import { Strings, useLanguage } from "../../core/texts";
import Colors from "../Colors";
import CommonStyles from "../CommonStyles";
import { useProjectColour } from "../projectColour";

/** Covers its parent while something runs, so that nothing underneath can be pressed. */
export function Spinner({ animating, color = Colors.LOGO }: { animating: boolean; color?: string }) {
  useLanguage();
  const projectColour = useProjectColour(color);
  return animating ? (
    <View style={CommonStyles.spinnerStyle} accessibilityViewIsModal>
      <ActivityIndicator size="large" color={projectColour} aria-label={Strings.APP_NOTICES.LOADING} />
    </View>
  ) : null;
}

/** The same at the foot of a list, covering nothing. */
export function PaginationSpinner({ animating }: { animating: boolean }) {
  useLanguage();
  const projectColour = useProjectColour(Colors.PAGINATION_SPINNER);
  return animating ? (
    <ActivityIndicator
      size="large"
      color={projectColour}
      style={CommonStyles.paginationSpinner}
      aria-label={Strings.APP_NOTICES.LOADING}
    />
  ) : null;
}
