import { type ComponentProps, useState } from "react";
import { StyleSheet, View } from "react-native";
import Colors from "../Colors";
import Picture from "../Picture";
import { radius } from "../spacing";

/** Initial aspect ratio, to avoid a layout shift. */
const room = 3 / 2;

/** A picture from the server inside a page. Shown uncropped. */
export function PagePicture({ style, ...picture }: Omit<ComponentProps<typeof Picture>, "fit" | "onShape">) {
  const [shape, setShape] = useState<number>();
  const isTall = shape !== undefined && shape < room;
  return (
    <View style={[styles.room, style]}>
      <Picture
        {...picture}
        fit="cover"
        onShape={setShape}
        style={[
          styles.picture,
          isTall ? styles.tall : styles.wide,
          { aspectRatio: shape ?? room },
          shape === undefined && styles.awaited,
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  room: {
    width: "100%",
    maxWidth: 480,
    maxHeight: 480 / room,
    aspectRatio: room,
    alignSelf: "center",
    alignItems: "center",
    justifyContent: "center",
  },
  picture: { borderRadius: radius.m },
  wide: { width: "100%" },
  tall: { height: "100%" },
  awaited: { backgroundColor: Colors.IMAGE_BACKGROUND_COLOR },
});
