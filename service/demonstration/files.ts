/*
 * Describes sample uploads as attachment records: a name goes into both the id path and the
 * filename, and sizes are fixed figures, 40,000 for each picture.
 */
import type { File } from "../records.ts";

const file = (name: string, attachment_content_type: string, attachment_size: number): File => ({
  attachment_id: `tavora-assets/upload/${name}`,
  attachment_filename: name,
  attachment_content_type,
  attachment_size,
});

export const picture = (name: string) => file(`picture-${name}.png`, "image/png", 40_000);
export const mp4 = file("sample.mp4", "video/mp4", 20_000);
export const webm = file("sample.webm", "video/webm", 20_000);
export const pdf = file("document-cv.pdf", "application/pdf", 1_000);
