/*
 * Passes its props unchanged to the gradient of expo-linear-gradient.
 */
import { LinearGradient, type LinearGradientProps } from "expo-linear-gradient";

export const LinearGradientBackground = (props: LinearGradientProps) => <LinearGradient {...props} />;
