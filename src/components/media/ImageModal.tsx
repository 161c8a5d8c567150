import { Image } from "expo-image";
import { useEffect, useState } from "react";
import { Image as Pictures, ScrollView, StyleSheet, useWindowDimensions } from "react-native";
import { useParams } from "../../core/navigation";
import { Strings, useLanguage } from "../../core/texts";
import Colors from "../Colors";
import { Ring } from "../shells/Spinner";

export interface ImageModalParams {
  /** What is shown. */
  image: string;
  /** The same picture in full size, which gives the proportions; empty where there is only one. */
  newImage: string;
}

interface Size {
  width: number;
  height: number;
}

/** One picture on the whole screen, no larger than its own size. */
export function ImageModal() {
  useLanguage();
  const window = useWindowDimensions();
  const { image = "", newImage = "" } = useParams<ImageModalParams>();
  const [natural, setNatural] = useState<Size | "unknown">();
  useEffect(() => {
    let wanted = true;
    measure(newImage)
      .catch(() => measure(image))
      .catch(() => "unknown" as const)
      .then((size) => wanted && setNatural(size));
    return () => {
      wanted = false;
    };
  }, [image, newImage]);

  const { width, height } = natural === "unknown" || !natural ? window : natural;
  const size = { width: Math.min(width, window.width), aspectRatio: width / height };
  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
      {natural ? (
        <Image source={image} alt={Strings.APP_NOTICES.SPOKEN.PICTURE} contentFit="contain" style={size} />
      ) : (
        <Ring />
      )}
    </ScrollView>
  );
}

async function measure(address: string): Promise<Size> {
  const size = await Pictures.getSize(address);
  if (!size.width || !size.height) throw new Error("a picture without a size");
  return size;
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.HEADER_COLOUR },
  content: { flexGrow: 1, alignItems: "center", justifyContent: "center" },
});
