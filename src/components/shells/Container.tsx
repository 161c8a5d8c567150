import { Keyboard, type StyleProp, View, type ViewStyle } from "react-native";
import Colors from "../Colors";
import { controls } from "../styles/controls";
import { Frame, type ShellProps } from "./Frame";

interface ContainerProps extends ShellProps {
  fetching?: boolean;
  safeAreaViewColor?: string;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Layout of a screen. `style` replaces the style of the safe area; `containerStyle` extends that of the content. */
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

// Called only for touches outside of controls. Returns false so that the touch isn't captured.
function hideKeyboard() {
  Keyboard.dismiss();
  return false;
}
