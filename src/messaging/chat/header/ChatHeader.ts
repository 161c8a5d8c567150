/*
 * Renders nothing itself: it reads the project and user state from the store and hands it, with
 * the callbacks from its props, to `useHeader`. The call button depends on `mayCall` and, for
 * mentees in projects with badges, also on the earned badges being settled. The certificate needs
 * both a mentee and the last badge.
 */
import { useMemo } from "react";
import { downloadCertificate, hasEarned, isEarnedSettled } from "../../../achievements/data";
import { useHeader } from "../../../core/navigation";
import { isMentee, projectFlag } from "../../../core/project";
import { useSingleRun } from "../../../core/running";
import { type RootState, useAppDispatch, useAppSelector } from "../../../core/state";
import type { ChannelItem } from "../../records";
import { mayCall } from "./mayCall";

const hasBadges = projectFlag("gamification_enabled");
/**
 * With badges switched off in the project, this is false whatever has been earned.
 */
const hasLastBadge = (state: RootState) => hasBadges(state) && hasEarned("10")(state);
/** Wait until it is known whether the certificate shows too, to avoid a layout shift. */
const mayShowCall = (state: RootState) =>
  mayCall(state) && (!isMentee(state) || !hasBadges(state) || isEarnedSettled(state));

interface ChatHeaderProps {
  channel: ChannelItem;
  /** Exactly one message is selected for a report. */
  isReporting: boolean;
  clearChoice: () => void;
  report: () => void;
  showMembers: () => void;
  startCall: () => void;
}

/** Passes the title and the available actions to the navigation header. */
export function ChatHeader({
  channel: { channelId, channelType, channelName },
  isReporting,
  clearChoice,
  report,
  showMembers,
  startCall,
}: ChatHeaderProps) {
  const dispatch = useAppDispatch();
  const mentee = useAppSelector(isMentee);
  const [handleFile] = useSingleRun(() => dispatch(downloadCertificate()));
  // The selectors in this object are hooks and must run on every render in the same order. That is
  // why `useAppSelector(hasLastBadge)` stands before `&& mentee`: the other way round, it would be
  // skipped for everyone else. The memo keeps the channel object identical until one of its three
  // fields changes.
  useHeader({
    currentChannelData: useMemo(
      () => ({ channelId, channelType, channelName }),
      [channelId, channelType, channelName],
    ),
    showSmartModerationFlag: isReporting,
    handleSmartModeration: clearChoice,
    handleReportMessage: report,
    showModal: showMembers,
    displayAppointmentButton: useAppSelector(mayShowCall),
    showVideoCallModal: startCall,
    missionAccomplished: useAppSelector(hasLastBadge) && mentee,
    IconFlag: mentee,
    handleFile,
  });
  return null;
}
