import { Image } from "expo-image";
import { useEffect, useState } from "react";
import { ScrollView, StyleSheet, useWindowDimensions } from "react-native";
import { useParams } from "../../core/navigation";
import { Strings, useLanguage } from "../../core/texts";
import { measurePicture } from "../../platform/measurePicture";
import Colors from "../Colors";
import { Ring } from "../shells/Spinner";

export interface ImageModalParams {
  /** What is shown. */
  image: string;
  /** The same picture in full size, which gives the proportions; empty where there is only one. */
  newImage: string;
}

/** One picture on the whole screen, no larger than its own size. */
export function ImageModal() {
  useLanguage();
  const window = useWindowDimensions();
  const { image = "", newImage = "" } = useParams<ImageModalParams>();
  const [natural, setNatural] = useState<{ width: number; height: number } | "unknown">();
  useEffect(() => {
    let wanted = true;
    measurePicture(newImage)
      .catch(() => measurePicture(image))
      .catch(() => "unknown" as const)
      .then((size) => wanted && setNatural(size));
    return () => {
      wanted = false;
    };
  }, [image, newImage]);

  const { width, height } = natural === "unknown" || !natural ? window : natural;
  const size = { width: Math.min(width, window.width), aspectRatio: width / height };
  return (
    <ScrollView tabIndex={0} style={styles.screen} contentContainerStyle={styles.content}>
      {natural ? (
        <Image
          source={image}
          accessible
          accessibilityLabel={Strings.APP_NOTICES.SPOKEN.PICTURE}
          contentFit="contain"
          style={size}
        />
      ) : (
        <Ring />
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.HEADER_COLOUR },
  content: { flexGrow: 1, alignItems: "center", justifyContent: "center" },
});
