import { Image } from "react-native";

/** A picture's own size; rejects when there is none to load. */
export const measurePicture = (address: string) =>
  new Promise<{ width: number; height: number }>((resolve, reject) => {
    // The form without callbacks does not exist in browsers.
    if (address) Image.getSize(address, (width, height) => resolve({ width, height }), reject);
    else reject(new Error("no address"));
  });
