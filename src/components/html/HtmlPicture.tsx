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
  /** Size until the real one is known. */
  room?: Size;
  style: TextStyle;
}

// Cache of picture sizes, to avoid a layout shift when a page is rendered again.
const measured = new Map<string, Size>();

/** Fills the width up to the picture's own size and keeps its aspect ratio. */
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
        { width: "100%", aspectRatio: width / height, borderRadius: radius.m },
        // Both limits: phones work the height out before they limit the width.
        own && { maxWidth: own.width, maxHeight: own.height },
        style as ImageStyle,
      ]}
    />
  );
}

function writtenSize({ width, height }: Record<string, string>): Size | undefined {
  const size = { width: Number(width), height: Number(height) };
  return size.width > 0 && size.height > 0 ? size : undefined;
}
