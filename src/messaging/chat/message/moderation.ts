/*
 * Turns a message's moderation state, its reporter and the viewer's standpoint into one Outcome
 * for a row to draw. Authorship is settled first: writers keep seeing their own messages, while
 * other people may get a cover, a refusal or nothing. Labels, statuses and refusals stay keys of
 * the validation texts, whereas a box's footer is finished text. No state is kept, so equal input
 * gives an equal result.
 */
import { Strings } from "../../../core/texts";
import type { ChatMessage } from "../../records";
import { isFromOther, type Viewpoint } from "./viewpoint";

/**
 * Keeps the keys whose text is a plain string. PENDING_MESSAGE_FOOTER, an object with two parts,
 * maps to never and drops out, so a lookup by Notice yields a string.
 */
type Notice = {
  [name in keyof typeof Strings.VALIDATION_MESSAGES]: (typeof Strings.VALIDATION_MESSAGES)[name] extends string
    ? name
    : never;
}[keyof typeof Strings.VALIDATION_MESSAGES];

/** How a message under moderation appears to one viewer. */
export type Outcome =
  | { shows: "nothing" }
  | { shows: "message"; label?: Notice }
  /** Somebody else's message is being checked: its text, and usually its file, are covered. */
  | { shows: "cover"; label: Notice; coversFile: boolean }
  /** A framed message with its moderation status and an explanation. */
  | { shows: "box"; status: Notice; footer: string; hasContent: boolean }
  /** A line that replaces a declined message. */
  | { shows: "refusal"; text: Notice };

const nothing: Outcome = { shows: "nothing" };

const hasText = ({ body }: Pick<ChatMessage, "body">) => !!body?.trim();

export function moderationOutcome(message: ChatMessage, viewpoint: Viewpoint): Outcome {
  return isFromOther(message, viewpoint) ? ofOther(message, viewpoint) : ofViewer(message, viewpoint);
}

function ofOther(message: ChatMessage, { viewerId, moderation }: Viewpoint): Outcome {
  const { state, reported_user_id: reporter = null } = message;
  const isOpen = moderation !== "default";
  switch (state) {
    case "flagged": {
      // Comes before the mode check, so the reporter gets a box even under "default", where other
      // readers see nothing. String makes a reporter 7 equal to the viewerId "7".
      if (reporter !== null && String(reporter) === viewerId) return box("FLAGGED_MESSAGE", false);
      if (!isOpen) return nothing;
      // Without text there is nothing to cover, so a box stands in for the reported message.
      if (reporter !== null && !hasText(message)) return box("SENDER_FLAGGED_MESSAGE", false);
      return { shows: "cover", label: "MESSAGE_BEING_CHECKED", coversFile: reporter === null };
    }
    case "declined":
      if (reporter !== null) return { shows: "refusal", text: "DELETED_FLAGGED_MESSAGE" };
      return isOpen ? { shows: "refusal", text: "DELETED_MESSAGE" } : nothing;
    case "approved":
      return { shows: "message", label: isOpen ? "MESSAGE_APPROVED" : undefined };
    default:
      return { shows: "message" };
  }
}

function ofViewer(message: ChatMessage, viewpoint: Viewpoint): Outcome {
  const { state, reported_user_id: reporter = null, declined_reason: reason } = message;
  // Tested before the reporter, so an own message that was both reported and declined shows the
  // declined box with its reason.
  if (state === "declined") {
    const footer = reason ? `${Strings.VALIDATION_MESSAGES.REASON} :  ${reason}` : "";
    return { shows: "box", status: "MESSAGE_DID_NOT_PASS_CHECKS", footer, hasContent: true };
  }
  if (state !== "flagged") return { shows: "message" };
  if (reporter !== null) return box("SENDER_FLAGGED_MESSAGE", true);
  const { PART1, PART2 } = Strings.VALIDATION_MESSAGES.PENDING_MESSAGE_FOOTER;
  const footer = `${PART1} ${counterpart(viewpoint)} ${PART2}`;
  return { shows: "box", status: "PENDING_APPROVAL", footer, hasContent: true };
}

const box = (footer: Notice, hasContent: boolean): Outcome => ({
  shows: "box",
  status: "PENDING_APPROVAL",
  footer: Strings.VALIDATION_MESSAGES[footer],
  hasContent,
});

function counterpart({ channelType, viewerRole }: Viewpoint): string {
  const { mentor, mentee } = Strings.ROLES;
  if (channelType === "group") return `${mentor}/${mentee}`;
  if (viewerRole === "mentee") return mentor;
  return viewerRole === "mentor" ? mentee : "";
}
