import { Image } from "expo-image";
import { useState } from "react";
import type { ImageStyle, TextStyle } from "react-native";
import { isShowable } from "../../core/showable";
import { radius } from "../spacing";

interface Size {
  width: number;
  height: number;
}

interface HtmlPictureProps {
  attributes: Record<string, string>;
  /** Until the picture's own size is known. */
  room?: Size;
  style: TextStyle;
}

// Known since it was last shown: a page that is drawn again doesn't move under its reader.
const measured = new Map<string, Size>();

/** As wide as there is room, but not wider than it is, in its own proportions. */
export function HtmlPicture({ attributes, room, style }: HtmlPictureProps) {
  const { src = "", alt = "" } = attributes;
  const [own, setOwn] = useState(measured.get(src) ?? writtenSize(attributes));
  if (!isShowable(src)) return null;
  const { width, height } = own ?? room ?? { width: 16, height: 9 };
  return (
    <Image
      source={src}
      accessible={!!alt}
      accessibilityLabel={alt}
      contentFit="contain"
      onLoad={({ source }) => {
        if (!source.height) return;
        measured.set(src, source);
        setOwn(source);
      }}
      style={[
        { width: "100%", maxWidth: own?.width, aspectRatio: width / height, borderRadius: radius.m },
        style as ImageStyle,
      ]}
    />
  );
}

function writtenSize({ width, height }: Record<string, string>): Size | undefined {
  const size = { width: Number(width), height: Number(height) };
  return size.width > 0 && size.height > 0 ? size : undefined;
}
