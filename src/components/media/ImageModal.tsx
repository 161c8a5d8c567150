import { Image } from "expo-image";
import { useEffect, useState } from "react";
import { ScrollView, StyleSheet, useWindowDimensions } from "react-native";
import { useParams } from "../../core/navigation";
import { isShowable } from "../../core/showable";
import { Strings, useLanguage } from "../../core/texts";
import { measurePicture } from "../../platform/files/measurePicture";
import Colors from "../Colors";
import { Ring } from "../shells/Spinner";
import { Refusal } from "./Refusal";

export interface ImageModalParams {
  /** The picture to show. */
  image: string;
  /** The same picture in full size, which only provides the aspect ratio. Empty if there is none. */
  newImage: string;
}

/** A picture on the full screen, never enlarged. */
export function ImageModal() {
  useLanguage();
  const { width } = useWindowDimensions();
  const { image = "", newImage = "" } = useParams<"ImageModal">();
  /** Null if the picture can't be shown. */
  const [natural, setNatural] = useState<{ width: number; height: number } | null>();
  useEffect(() => {
    let wanted = true;
    sizeOf(image, newImage).then((size) => wanted && setNatural(size));
    return () => {
      wanted = false;
    };
  }, [image, newImage]);

  if (natural === null) return <Refusal>{Strings.APP_NOTICES.PICTURE_NOT_SHOWN}</Refusal>;
  return (
    <ScrollView tabIndex={0} style={styles.screen} contentContainerStyle={styles.content}>
      {natural ? (
        <Image
          source={image}
          accessible
          accessibilityLabel={Strings.APP_NOTICES.SPOKEN.PICTURE}
          contentFit="contain"
          onError={() => setNatural(null)}
          style={{ width: Math.min(natural.width, width), aspectRatio: natural.width / natural.height }}
        />
      ) : (
        <Ring />
      )}
    </ScrollView>
  );
}

/** Uses the full-size picture if there is one. */
async function sizeOf(image: string, newImage: string) {
  if (!isShowable(image)) return null;
  const full = isShowable(newImage) ? measurePicture(newImage) : Promise.reject();
  return full.catch(() => measurePicture(image)).catch(() => null);
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.HEADER_COLOUR },
  content: { flexGrow: 1, alignItems: "center", justifyContent: "center" },
});
