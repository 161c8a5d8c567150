import type { ChannelItem } from "../records";
import type { Push } from "./readPush";

export interface Situation {
  /** The current project's conversations. Null until they are loaded. */
  channels: readonly ChannelItem[] | null;
  projectId: string | null;
  /** Tapped, or received in the background. */
  isActedOn: boolean;
  isOnline: boolean;
  mustDoSurvey: boolean;
  collectsBadges: boolean;
  /** In a call or its feedback questions, which a switch of projects would end. */
  isCalling: boolean;
  /** Already switched for this notification: don't switch again. */
  hasSwitched: boolean;
}

type Decision =
  | { step: "nothing" }
  | { step: "open channel"; channel: ChannelItem }
  | { step: "switch project" }
  | { step: "say where it came"; projectName: string }
  | { step: "ask for survey" }
  | { step: "reload badges"; thenShow: boolean };

const nothing: Decision = { step: "nothing" };

/** Decides what to do about a push notification. */
export function decide(push: Push | undefined, situation: Situation): Decision {
  const { channels, projectId, isActedOn } = situation;
  if (!push) return nothing;
  if (push.kind === "badge")
    return { step: "reload badges", thenShow: isActedOn && situation.collectsBadges };
  if (!channels?.length || !isActedOn) return nothing;

  const channel = channels.find(({ channelId }) => channelId === push.channelId);
  const sayWhere: Decision = { step: "say where it came", projectName: push.projectName };
  if (!channel) {
    if (!situation.isOnline || situation.hasSwitched) return nothing;
    return situation.isCalling ? sayWhere : { step: "switch project" };
  }
  if (Number(projectId) !== push.projectId) return sayWhere;
  return situation.mustDoSurvey ? { step: "ask for survey" } : { step: "open channel", channel };
}
