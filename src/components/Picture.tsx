import { Image, type ImageContentFit, type ImageContentPosition } from "expo-image";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import Colors from "./Colors";
import type { AnyPicture } from "./Images";
import { MovingLayer } from "./MovingLayer";

type PictureProps = {
  /** An entry of `Images`. */
  of: AnyPicture;
  /** What a screen reader says; without it the picture is decoration. */
  label?: string;
  style?: StyleProp<ViewStyle>;
  fit?: ImageContentFit;
  position?: ImageContentPosition;
};

/** Shows any entry of `Images`: still, not yet earned or moving. It is as large as `style` says. */
export default function Picture({ of, label, style, fit = "contain", position }: PictureProps) {
  const placing = { contentFit: fit, contentPosition: position, accessibilityLabel: "" };
  return (
    <View style={[styles.frame, style]} {...(label ? spoken(label) : decoration)}>
      {typeof of === "object" && "layers" in of ? (
        of.layers.map((layer) => <MovingLayer key={layer.motion} {...layer} placing={placing} />)
      ) : typeof of === "object" && "notYetEarned" in of ? (
        // Phones have no filter that takes colour away, so the colours only shimmer through on a grey shape.
        <>
          <Image source={of.notYetEarned} {...placing} style={styles.whole} tintColor={Colors.LIGHT_GRAY} />
          <Image source={of.notYetEarned} {...placing} style={styles.shimmer} />
        </>
      ) : (
        <Image source={of} {...placing} style={styles.whole} />
      )}
    </View>
  );
}

const spoken = (label: string) => ({ accessible: true, role: "img", "aria-label": label }) as const;
const decoration = { "aria-hidden": true } as const;

const styles = StyleSheet.create({
  frame: { overflow: "hidden" },
  whole: StyleSheet.absoluteFill,
  shimmer: { ...StyleSheet.absoluteFill, opacity: 0.3 },
});
