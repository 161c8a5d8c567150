import { playerAddress } from "../../components/media/pages";
import type { Expert } from "../records";

// Matches the id in all formats of YouTube links. The greedy prefix takes the last match.
const youTube = /^.*(?:youtu\.be\/|v\/|u\/\w\/|embed\/|watch\?v=)([^#&?]*)/;
const vimeo =
  /\/\/(?:(?:www\.)?vimeo\.com\/(?:channels\/(?:\w+\/)?|groups\/[^/]*\/videos\/)?|player\.vimeo\.com\/video\/)(\d+)/;

/** The URL of the embedded player; undefined if the link isn't a video. */
export function expertVideo({ video_url, video_type }: Partial<Expert>): string | undefined {
  const [, id = ""] = (video_type === "youtube" ? youTube : vimeo).exec(video_url ?? "") ?? [];
  return /^[\w-]+$/.test(id) ? playerAddress(id, video_type) : undefined;
}
