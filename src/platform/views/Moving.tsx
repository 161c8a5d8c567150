import Animated from "react-native-reanimated";

/** A view whose style may name animations and transitions, in the words of CSS. */
export const MovingView = Animated.View;

/** Whether the phone is asked for less motion. */
export { useReducedMotion } from "react-native-reanimated";
