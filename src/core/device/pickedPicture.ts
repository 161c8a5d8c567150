import { Strings } from "../texts";

interface PickedPicture {
  path: string;
  mime?: string;
  size?: number;
  /** Original file name, where the picker provides it; fallback: the last part of the path. */
  name?: string;
}

export interface FileData {
  filename: string;
  format: string;
  size: number;
  url: string;
}

const formats = ["image/jpeg", "image/jpg", "image/png", "image/gif"];

/** The error text for a file that is too large or empty. An unknown size passes. */
export function unfitSize(size: number | undefined, largest: number): string | undefined {
  if (size === 0) return Strings.APP_NOTICES.EMPTY_FILE;
  return size && size > largest ? Strings.ASSIGNMENT_SCREEN.FILE_SIZE_TOAST_MESSAGE : undefined;
}

/** Validates a picked picture: gives it ready for upload, or the error text. */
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
