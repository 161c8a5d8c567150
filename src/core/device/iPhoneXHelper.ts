import { device } from "../../platform/device";

const models = [
  "iPhone X",
  "iPhone XS",
  "iPhone XS Max",
  "iPhone XR",
  "iPhone 11",
  "iPhone 11 Pro",
  "iPhone 11 Pro Max",
  "iPhone 13",
];

/** Chooses between two layout values: the first for the phones of this list. */
export const iPhoneXHelper = <Value>(listed: Value, other: Value): Value =>
  models.includes(device.modelName ?? "") ? listed : other;
