import { Image, type ImageContentFit, type ImageContentPosition, type ImageProps } from "expo-image";
import { memo, useState } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import Colors from "./Colors";
import Images, { type AnyPicture } from "./Images";
import { MovingLayer } from "./MovingLayer";

type PictureProps = {
  /** An entry of `Images`, or an address from `pictureAddress`. */
  of: AnyPicture | string | null | undefined;
  /** Fallback for a missing or broken address. Null leaves the space empty. */
  otherwise?: number | null;
  /** For screen readers. Without it, they skip the picture. */
  label?: string;
  style?: StyleProp<ViewStyle>;
  fit?: ImageContentFit;
  position?: ImageContentPosition;
  /** Called with the aspect ratio (width / height) after loading. */
  onShape?: (shape: number) => void;
};

/** Shows any picture, bundled or from the server. `style` determines the size. */
export default memo(function Picture({
  of,
  otherwise,
  label,
  style,
  fit = "contain",
  position,
  onShape,
}: PictureProps) {
  const placing = { contentFit: fit, contentPosition: position, accessibilityLabel: "" };
  return (
    <View style={[styles.frame, style]} {...(label ? spoken(label) : decoration)}>
      {typeof of === "string" || of == null ? (
        <Loaded
          address={of}
          otherwise={otherwise}
          onLoad={({ source: { width, height } }) => height > 0 && onShape?.(width / height)}
          {...placing}
        />
      ) : typeof of === "object" && "layers" in of ? (
        of.layers.map((layer) => <MovingLayer key={layer.motion} {...layer} placing={placing} />)
      ) : typeof of === "object" && "notYetEarned" in of ? (
        // There is no greyscale filter on phones: draw a grey shape with the faint picture on top.
        <>
          <Image source={of.notYetEarned} {...placing} style={styles.whole} tintColor={Colors.LIGHT_GRAY} />
          <Image source={of.notYetEarned} {...placing} style={styles.shimmer} />
        </>
      ) : (
        // In browsers `require` returns an object, too.
        <Image source={of} {...placing} style={styles.whole} />
      )}
    </View>
  );
});

interface LoadedProps extends Omit<ImageProps, "source" | "style"> {
  address?: string | null;
  otherwise?: number | null;
}

function Loaded({ address, otherwise = Images.NO_IMAGE, contentFit: fit, ...placing }: LoadedProps) {
  const [failed, setFailed] = useState<string>();
  const isThere = !!address && address !== failed;
  return (
    <Image
      {...placing}
      source={isThere ? address : otherwise}
      contentFit={isThere ? fit : "contain"}
      recyclingKey={address}
      onError={() => setFailed(address ?? undefined)}
      style={styles.whole}
    />
  );
}

const spoken = (label: string) => ({ accessible: true, role: "img", "aria-label": label }) as const;
const decoration = { "aria-hidden": true } as const;

const styles = StyleSheet.create({
  frame: { overflow: "hidden" },
  whole: StyleSheet.absoluteFill,
  shimmer: { ...StyleSheet.absoluteFill, opacity: 0.3 },
});
