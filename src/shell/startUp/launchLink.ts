import type { Thunk } from "../../core/state";
import { links } from "../../platform/links";
import { type Link, readLink } from "../links/readLink";

// The phone names the link that launched the app for as long as the app runs.
let isFollowed = false;

/** What the link that launched the app asks for, until somebody has followed it. */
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
