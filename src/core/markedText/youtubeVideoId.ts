import { Constants } from "../Constants";

/** Id of the first YouTube link in a text, in any of YouTube's link formats. */
export function youtubeVideoId(text: string): string | undefined {
  const places = [Constants.YOUTUBE_COM, Constants.YOUTUBE_BE].map((host) => text.indexOf(host));
  const start = Math.min(...places.filter((place) => place >= 0));
  if (!Number.isFinite(start)) return undefined;
  return /(?:vi\/|\/v\/|v=|v%3D|youtu\.be\/|\/embed\/+)([\w-]+)/.exec(text.slice(start))?.[1];
}
