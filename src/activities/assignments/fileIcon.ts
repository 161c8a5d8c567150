import type { IconName } from "../../components";

type Icon = [name: IconName<"awesome">, spoken: string];

const word: Icon = ["file-word-o", "Doc file"];
const icons: Record<string, Icon> = {
  "application/pdf": ["file-pdf-o", "Pdf file"],
  "application/zip": ["file-archive-o", "Zip file"],
  "application/msword": word,
  "text/plain; charset=utf-8": word,
  "video/mp4": ["file-video-o", "Video file"],
  "video/quicktime": ["file-video-o", "Video file"],
};
const pictures = /^image\/(jpe?g|png|gif)$/;

/** Icon and accessibility label for a content type. */
export const fileIcon = (type = ""): Icon =>
  pictures.test(type)
    ? ["file-image-o", "Image file"]
    : (Object.hasOwn(icons, type) && icons[type]) || ["file-o", "Other files"];
