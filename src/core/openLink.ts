import { links } from "../platform/links";
import { errorHandler } from "./messages";
import { parseAddress } from "./showable";
import type { Thunk } from "./state";
import { Strings } from "./texts";

// Links come from other users: these protocols could run code inside the app or read its files.
const unsafe = ["javascript:", "data:", "vbscript:", "file:", "content:", "blob:"];

/**
 * Opens an address outside the app and shows an error if that fails. No `canOpenURL` first: newer phones return false
 * for apps that would open.
 */
export const openLink =
  (address: string): Thunk<Promise<void>> =>
  async (dispatch) => {
    try {
      // Parse like a browser: a tab or newline within the protocol ("java\tscript:") must not bypass the check.
      const protocol = parseAddress(address)?.protocol;
      if (!protocol || unsafe.includes(protocol)) throw new Error("unsafe address");
      await links.open(address);
    } catch {
      dispatch(errorHandler(Strings.VALIDATION_MESSAGES.UNABLE_TO_OPEN_URL));
    }
  };
