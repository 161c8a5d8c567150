import { links } from "../platform/links";
import { errorHandler } from "./messages";
import { parseAddress } from "./showable";
import type { Thunk } from "./state";
import { Strings } from "./texts";

// Addresses come from other people: these would run code inside the app or read its files.
const unsafe = ["javascript:", "data:", "vbscript:", "file:", "content:", "blob:"];

/**
 * Opens an address with the phone, and says so when that is not possible. It doesn't ask first: newer phones
 * answer "no" for apps that they would open all the same.
 */
export const openLink =
  (address: string): Thunk<Promise<void>> =>
  async (dispatch) => {
    try {
      // As browsers read it: a tab within the protocol hides nothing.
      const protocol = parseAddress(address)?.protocol;
      if (!protocol || unsafe.includes(protocol)) throw new Error("unsafe address");
      await links.open(address);
    } catch {
      dispatch(errorHandler(Strings.VALIDATION_MESSAGES.UNABLE_TO_OPEN_URL));
    }
  };
