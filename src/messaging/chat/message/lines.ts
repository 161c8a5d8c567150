import { activityLinks, markedPieces, unwrapLinks, writtenMarks } from "../../../core/markedText";
import { Strings } from "../../../core/texts";
import type { ChatMessage } from "../../records";
import type { Viewpoint } from "./viewpoint";

/** A part of a line: text with marks and links, a blacked-out stretch, or the way to an activity's review. */
export type Stretch = { text: string } | { covered: string } | { reviewOf: string };
export type Line = Stretch[];

/** The text of a message, line by line. What is covered holds none of the words that it stands for. */
export function linesOf(
  { body, automated }: Pick<ChatMessage, "body" | "automated">,
  { channelType, moderation }: Viewpoint,
  isCovered = false,
): Line[] {
  const text = body?.trim() ?? "";
  if (!text) return [];
  const hidesMarkedOnly = moderation !== "full_redaction" && text.includes("¶");
  return text.split("\n").map((written) => {
    const isAnnouncement = channelType === "support" && automated === null;
    const line = (isAnnouncement ? inOneLanguage(written) : written).trim();
    if (!isCovered) return activityLine(line) ?? [{ text: unwrapLinks(line) }];
    const cleaned = unwrapLinks(line);
    return hidesMarkedOnly ? coverMarked(cleaned) : [cover(cleaned)];
  });
}

const link = writtenMarks({ link: {} });

/** Whether a part of the text can be pressed by itself. */
export const hasLinks = (lines: readonly Line[]) =>
  lines.some((line) =>
    line.some(
      (stretch) =>
        "reviewOf" in stretch ||
        ("text" in stretch && markedPieces(stretch.text, link).some(({ mark }) => mark)),
    ),
  );

export const cover = (text: string): Stretch => ({ covered: "*".repeat(text.length) });

const coverMarked = (line: string): Line =>
  line
    .split(/(¶+)/)
    .filter((part) => part.trim())
    .map((part) => (part.startsWith("¶") ? cover(part) : { text: part }));

/** Announcements carry both languages, as JSON. */
function inOneLanguage(line: string): string {
  if (!line.includes('"enAnnBdy":') || !line.includes('"wlsAnnBdy":')) return line;
  try {
    const { enAnnBdy, wlsAnnBdy } = JSON.parse(line);
    return String((Strings.getLanguage() === "en" ? enAnnBdy : wlsAnnBdy) ?? "");
  } catch {
    return line;
  }
}

/** "I've just completed … (Review it now|<https://host/review/12>)" */
function activityLine(line: string): Line | undefined {
  const [link] = activityLinks(line);
  const before = line.slice(0, line.indexOf("(")).trim();
  if (!link || !before || line.includes(Strings.VALIDATION_MESSAGES.READ_ARTICLE_TEXT)) return undefined;
  const [, , , , id = ""] = link.address.split("/");
  return [{ text: `${before} ` }, { reviewOf: id }];
}
