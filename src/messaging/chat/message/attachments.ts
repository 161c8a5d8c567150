/*
 * Decides what a message shows besides its words, and where that is loaded from. `attachmentOf`
 * looks for a video link in the body first, then at the first file, whose content type selects
 * picture, video or plain file. Whatever can't be shown in place ends up as a file.
 */
import { Platform } from "react-native";
import { playerAddress } from "../../../components/media/pages";
import { Constants } from "../../../core/Constants";
import { pictureAddress } from "../../../core/device";
import { youtubeVideoId } from "../../../core/markedText";
import type { AttachedFile, ChatMessage } from "../../records";

/** A message shows at most one attachment. */
export type Attachment =
  | { is: "picture"; thumbnail?: string; full?: string }
  | { is: "video"; address: string; type: string }
  | { is: "hosted video"; address: string; preview: string }
  | { is: "file"; file: AttachedFile };

const bucket = /\btavora-assets\b/;

/** A video link in the text takes precedence over a file. */
export function attachmentOf({ body, files }: Pick<ChatMessage, "body" | "files">): Attachment | undefined {
  // An empty or missing body skips the search and goes on to the files.
  const videoId = body ? youtubeVideoId(body) : undefined;
  if (videoId) {
    return {
      is: "hosted video",
      address: `${playerAddress(videoId, "youtube")}?autoplay=1`,
      preview: `https://i.ytimg.com/vi/${videoId}/hqdefault.jpg`,
    };
  }
  const file = files?.[0];
  if (!file) return undefined;
  const { attachment_id: id, attachment_content_type } = file;
  const type = attachment_content_type ?? "";
  // A missing content type has become an empty string, which matches none of these patterns, so
  // the result is a file.
  if (/jpe?g|png|gif/.test(type)) {
    return { is: "picture", thumbnail: pictureAddress(id, 500), full: pictureAddress(id) };
  }
  const address = videoAddress(id);
  // WebM counts as playable except on iOS. A playable type without an address also falls back to a
  // file.
  const isPlayable = /video\/mp4/.test(type) || (/video\/webm/.test(type) && Platform.OS !== "ios");
  return isPlayable && address ? { is: "video", address, type } : { is: "file", file };
}

/** iOS plays videos only from servers that support range requests, as the file storage does. */
const videoAddress = (id: string | undefined) =>
  Platform.OS === "ios" && id && bucket.test(id)
    ? id.replace(bucket, Constants.TAVORA_ASSETS_URL)
    : pictureAddress(id);
