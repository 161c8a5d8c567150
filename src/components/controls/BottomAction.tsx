import { LinearGradient } from "expo-linear-gradient";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { withAlpha } from "../Colors";
import { inkOn, useProjectColour } from "../projectColour";
import { radius, space } from "../spacing";
import { typography } from "../typography";
import { Label } from "./Label";
import { Touchable, type TouchableProps } from "./Touchable";

/** How much room a screen leaves at its end, so that nothing stays hidden behind the action. */
export const bottomActionHeight = 120;

/** The way on, pinned to the bottom of a screen; what scrolls behind it fades out. */
export function BottomAction({ children, disabled, style, ...rest }: TouchableProps) {
  const backgroundColor = useProjectColour();
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={styles.strip} pointerEvents="box-none">
      <LinearGradient
        colors={[withAlpha("#ffffff", "00"), "#ffffff"]}
        locations={[0, 0.4]}
        style={StyleSheet.absoluteFill}
        pointerEvents="none"
      />
      <Touchable
        {...rest}
        disabled={disabled}
        style={[
          styles.button,
          { backgroundColor, marginBottom: Math.max(bottom, space.m) },
          disabled && styles.disabled,
          style,
        ]}
      >
        <Label style={[typography.strong, typography.centred, { color: inkOn(backgroundColor) }]}>
          {children}
        </Label>
      </Touchable>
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
  button: { minHeight: 50, padding: space.s, borderRadius: radius.pill },
  disabled: { opacity: 0.5 },
});
