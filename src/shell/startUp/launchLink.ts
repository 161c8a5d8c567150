import type { Thunk } from "../../core/state";
import { links } from "../../platform/links";
import { type Link, readLink } from "../links/readLink";

// The platform returns the launch link as long as the app runs, so the app must remember that it was followed.
let isFollowed = false;

/** The link of a cold start, until it has been followed. */
export const launchLink =
  (isSignedIn: boolean): Thunk<Promise<Link | undefined>> =>
  async (_, getState) => {
    if (isFollowed || getState().deepLinkHandler.disableDeepLink) return undefined;
    const address = await links.launchLink().catch(() => null);
    return address ? readLink(address, isSignedIn) : undefined;
  };

export function launchLinkFollowed() {
  isFollowed = true;
}
