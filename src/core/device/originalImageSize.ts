import { Dimensions } from "react-native";
import { measurePicture } from "../../platform/measurePicture";
import { pictureAddress } from "./pictureAddress";

interface FittedSize {
  width: number;
  height: number;
  /** The size that fits a narrower window; empty where the picture fits as it is. */
  newWidth: number | "";
  newHeight: number | "";
}

export const fittedSize = (width: number, height: number, room: number): FittedSize =>
  width > room
    ? { width, height, newWidth: room, newHeight: (height * room) / width }
    : { width, height, newWidth: "", newHeight: "" };

/** Measures an uploaded picture; rejects when there is none. */
export async function getOriginalImageSize(imageId: string): Promise<FittedSize> {
  const { width, height } = await measurePicture(pictureAddress(imageId) ?? "");
  return fittedSize(width, height, Dimensions.get("window").width);
}
