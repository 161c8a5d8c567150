import { activityLinks, markedPieces, unwrapLinks, writtenMarks } from "../../../core/markedText";
import { Strings } from "../../../core/texts";
import type { ChatMessage } from "../../records";
import type { Viewpoint } from "./viewpoint";

/** Part of a line: text with links, a stretch that moderation covers, or a link to the review of an activity. */
export type Stretch = { text: string } | { covered: string } | { reviewOf: string };
export type Line = Stretch[];

/** Splits a message into lines. Covered stretches don't contain the original words. */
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

/** Announcements are JSON with a text for each language. */
function inOneLanguage(line: string): string {
  if (!line.includes('"enAnnBdy":') || !line.includes('"wlsAnnBdy":')) return line;
  try {
    const { enAnnBdy, wlsAnnBdy } = JSON.parse(line);
    return String((Strings.getLanguage() === "en" ? enAnnBdy : wlsAnnBdy) ?? "");
  } catch {
    return line;
  }
}

/** Parses "I've just completed … (Review it now|<https://host/review/12>)". */
function activityLine(line: string): Line | undefined {
  const [link] = activityLinks(line);
  const before = line.slice(0, line.indexOf("(")).trim();
  if (!link || !before || line.includes(Strings.VALIDATION_MESSAGES.READ_ARTICLE_TEXT)) return undefined;
  const [, , , , id = ""] = link.address.split("/");
  return [{ text: `${before} ` }, { reviewOf: id }];
}
