import { LinearGradient } from "expo-linear-gradient";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { withAlpha } from "../Colors";
import { space } from "../spacing";
import { MainButton, type MainButtonProps } from "./MainButton";

/** How much room a screen leaves at its end, so that nothing stays hidden behind the action. */
export const bottomActionHeight = 120;

/** The way on, pinned to the bottom of a screen; what scrolls behind it fades out. */
export function BottomAction({ style, ...rest }: MainButtonProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={styles.strip} pointerEvents="box-none">
      <LinearGradient
        colors={[withAlpha("#ffffff", "00"), "#ffffff"]}
        locations={[0, 0.4]}
        style={StyleSheet.absoluteFill}
        pointerEvents="none"
      />
      <MainButton {...rest} style={[{ marginBottom: Math.max(bottom, space.m) }, style]} />
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {
    position: "absolute",
    right: 0,
    bottom: 0,
    left: 0,
    paddingTop: space.xl,
    paddingHorizontal: space.l,
  },
});
