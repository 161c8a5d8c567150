import type { ChannelItem } from "../records";
import type { Push } from "./readPush";

export interface Situation {
  /** The conversations of the current project; null until they are loaded. */
  channels: readonly ChannelItem[] | null;
  /** The project that was loaded last. */
  projectId: string | null;
  /** Tapped, or arrived while the app was not in front. */
  isActedOn: boolean;
  isOnline: boolean;
  /** The user may not chat before the survey is done. */
  mustDoSurvey: boolean;
  /** The user is a mentee in a project with badges. */
  collectsBadges: boolean;
  /** A switch of projects would cut the user's call off, or take away the questions that follow it. */
  isCalling: boolean;
  /** The project has just been switched for this very notification. */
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

/** What follows from a push notification. */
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
