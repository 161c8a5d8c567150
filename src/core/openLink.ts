import { links } from "../platform/links";
import { errorHandler } from "./messages";
import type { Thunk } from "./state";
import { Strings } from "./texts";

// Addresses come from other people: these would run code inside the app or read its files.
const unsafe = /^\s*(?:javascript|data|vbscript|file|content|blob):/i;

/**
 * Opens an address with the phone, and says so when that is not possible. It doesn't ask first: newer phones
 * answer "no" for apps that they would open all the same.
 */
export const openLink =
  (address: string): Thunk<Promise<void>> =>
  async (dispatch) => {
    try {
      if (unsafe.test(address)) throw new Error("unsafe address");
      await links.open(address);
    } catch {
      dispatch(errorHandler(Strings.VALIDATION_MESSAGES.UNABLE_TO_OPEN_URL));
    }
  };
