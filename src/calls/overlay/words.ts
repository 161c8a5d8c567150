import { firstWord } from "../../core/formatting";
import { Strings } from "../../core/texts";
import type { CallView } from "../call/Call";
import type { CalledChannel } from "../records";

/** The status as text, for when there is no video. */
export function statusWords(
  { stage, other, picture, isLineBroken }: CallView,
  { channelName }: CalledChannel,
): string {
  const { CONNECTING, RECONNECTING } = Strings.CALL_NOTICES;
  const { WAITING_FOR_PARTICIPANT, PARTICIPANT_DISCONNECTED } = Strings.CODE_OF_CONDUCT;
  if (stage !== "joined") return stage === "reconnecting" ? RECONNECTING : CONNECTING;
  if (isLineBroken) return RECONNECTING;
  if (other === "gone") return PARTICIPANT_DISCONNECTED;
  if (other === "awaited") return WAITING_FOR_PARTICIPANT;
  return typeof picture === "object" ? "" : firstWord(channelName);
}
