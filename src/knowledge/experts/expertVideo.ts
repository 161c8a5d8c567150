import { playerAddress } from "../../components/media/pages";
import type { Expert } from "../records";

// The last of the places where YouTube's own links name a video; the name ends where something else begins.
const youTube = /^.*(?:youtu\.be\/|v\/|u\/\w\/|embed\/|watch\?v=)([^#&?]*)/;
const vimeo =
  /\/\/(?:(?:www\.)?vimeo\.com\/(?:channels\/(?:\w+\/)?|groups\/[^/]*\/videos\/)?|player\.vimeo\.com\/video\/)(\d+)/;

/** Where the video behind a link plays; nothing for what is no link to one. */
export function expertVideo({ video_url, video_type }: Partial<Expert>): string | undefined {
  const [, id = ""] = (video_type === "youtube" ? youTube : vimeo).exec(video_url ?? "") ?? [];
  return /^[\w-]+$/.test(id) ? playerAddress(id, video_type) : undefined;
}
