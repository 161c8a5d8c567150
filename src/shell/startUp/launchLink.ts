import { links } from "../../platform/links";
import { type Link, readLink } from "../links/readLink";

// The phone names the link that launched the app for as long as the app runs.
let isFollowed = false;

/** What the link that launched the app asks for, until somebody has followed it. */
export async function launchLink(isSignedIn: boolean): Promise<Link | undefined> {
  const address = isFollowed ? null : await links.launchLink().catch(() => null);
  return address ? readLink(address, isSignedIn) : undefined;
}

export function launchLinkFollowed() {
  isFollowed = true;
}
