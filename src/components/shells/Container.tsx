import { Keyboard, type StyleProp, View, type ViewStyle } from "react-native";
import { useAppSelector } from "../../core/state";
import Colors from "../Colors";
import { controls } from "../styles/controls";
import { Frame, type ShellProps } from "./Frame";

export interface ContainerProps extends ShellProps {
  fetching?: boolean;
  safeAreaViewColor?: string;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Frames a screen. A `style` replaces that of the safe area; `containerStyle` adds to the content's. */
export function Container({ fetching = false, ...rest }: ContainerProps) {
  const signingOut = useAppSelector((state) => state.logOut.fetching);
  return <Screen busy={signingOut || fetching} {...rest} />;
}

/** The same without a will of its own about the spinner. */
export function Screen({
  safeAreaViewColor,
  barStyle,
  containerStyle,
  children,
  ...rest
}: Omit<ContainerProps, "fetching"> & { busy: boolean }) {
  const ground = safeAreaViewColor || Colors.WHITE;
  return (
    <Frame barStyle={barStyle || "light-content"} ground={ground} {...rest}>
      <View
        style={[controls.safeAreaConatiner, containerStyle, { backgroundColor: ground }]}
        onStartShouldSetResponder={hideKeyboard}
      >
        {children}
      </View>
    </Frame>
  );
}

// Asked only about touches that no control inside has taken; it takes none itself.
function hideKeyboard() {
  Keyboard.dismiss();
  return false;
}
