import { Strings } from "../texts";

/** What a picture picker gives. */
interface PickedPicture {
  path: string;
  mime?: string;
  size?: number;
  /** The picture's own name, where the picker knows it; otherwise the last part of the path. */
  name?: string;
}

/** A file on the phone, ready to be uploaded. */
export interface FileData {
  filename: string;
  format: string;
  size: number;
  url: string;
}

const formats = ["image/jpeg", "image/jpg", "image/png", "image/gif"];

/** The words for a file that is too large or has nothing in it; a size that the phone doesn't know passes. */
export function unfitSize(size: number | undefined, largest: number): string | undefined {
  if (size === 0) return Strings.APP_NOTICES.EMPTY_FILE;
  return size && size > largest ? Strings.ASSIGNMENT_SCREEN.FILE_SIZE_TOAST_MESSAGE : undefined;
}

/** A picture ready for upload, or the words that say why it is refused. */
export function checkPicture(
  { path, name, mime = "", size }: PickedPicture,
  largest: number,
): FileData | string {
  const unfit = unfitSize(size, largest);
  if (unfit) return unfit;
  if (!formats.includes(mime)) return Strings.VALIDATION_MESSAGES.FILE_FORMAT_VALIDATION;
  return {
    filename: name || path.slice(path.lastIndexOf("/") + 1),
    format: mime,
    size: size ?? 0,
    url: path,
  };
}
