import { Image } from "expo-image";
import { useState } from "react";
import type { ImageStyle, TextStyle } from "react-native";
import { isShowable } from "../../core/showable";

interface HtmlPictureProps {
  attributes: Record<string, string>;
  /** Until the picture's own size is known. */
  room?: { width: number; height: number };
  style: TextStyle;
}

/** As wide as there is room, in the picture's own proportions. */
export function HtmlPicture({ attributes: { src = "", alt = "" }, room, style }: HtmlPictureProps) {
  const [ratio, setRatio] = useState(room ? room.width / room.height : 16 / 9);
  if (!isShowable(src)) return null;
  return (
    <Image
      source={src}
      accessible={!!alt}
      accessibilityLabel={alt}
      contentFit="contain"
      onLoad={({ source }) => source.height > 0 && setRatio(source.width / source.height)}
      style={[{ width: "100%", aspectRatio: ratio }, style as ImageStyle]}
    />
  );
}
