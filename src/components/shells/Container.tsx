import { Keyboard, type StyleProp, View, type ViewStyle } from "react-native";
import Colors from "../Colors";
import { controls } from "../styles/controls";
import { Frame, type ShellProps } from "./Frame";

interface ContainerProps extends ShellProps {
  fetching?: boolean;
  safeAreaViewColor?: string;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Frames a screen. A `style` replaces that of the safe area; `containerStyle` adds to the content's. */
export function Container({
  fetching = false,
  safeAreaViewColor,
  containerStyle,
  children,
  ...rest
}: ContainerProps) {
  const ground = safeAreaViewColor || Colors.WHITE;
  return (
    <Frame ground={ground} busy={fetching} {...rest}>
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
