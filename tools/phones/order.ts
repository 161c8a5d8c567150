import type { PhoneSize } from "../phoneSizes.ts";

/** How the checks are to run. `index.ts` passes it on in the environment. */
export interface Order {
  size: PhoneSize;
  letters: number;
  /** Every screen on both platforms. */
  both: boolean;
}

export const order: Order = {
  size: "phone",
  letters: 1,
  both: false,
  ...JSON.parse(process.env.PHONES ?? "{}"),
};
