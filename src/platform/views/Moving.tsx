import Animated from "react-native-reanimated";

/** A view with CSS animations and transitions in its style. */
export const MovingView = Animated.View;

export { useReducedMotion } from "react-native-reanimated";
