import { Image } from "react-native";

/** Original width and height of a picture. Rejects if it can't be loaded. */
export const measurePicture = (address: string) =>
  new Promise<{ width: number; height: number }>((resolve, reject) => {
    // The version of `getSize` that returns a promise doesn't exist in browsers.
    if (address) Image.getSize(address, (width, height) => resolve({ width, height }), reject);
    else reject(new Error("no address"));
  });
