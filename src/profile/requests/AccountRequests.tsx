import { useState } from "react";
import { showToast, tellFailure } from "../../core/messages";
import { resetStackAndNavigate, useIsHere } from "../../core/navigation";
import { membership } from "../../core/project";
import { useSingleRun } from "../../core/running";
import { useAppDispatch, useAppSelector } from "../../core/state";
import { Strings } from "../../core/texts";
import { SettingRow } from "../sections/SettingRow";
import { canLeave, isFortnightAgo, isMatchedMentee } from "./mayLeave";
import { earlyRelease, type Wish } from "./mentorChangeRequests";
import { RequestDialog } from "./RequestDialog";

/** Lets matched mentees ask to leave the programme early, or for another mentor. */
export function AccountRequests() {
  const dispatch = useAppDispatch();
  const isHere = useIsHere();
  const { created_at, exit_survey_state } = useAppSelector(membership)?.attributes ?? {};
  const mayLeave = useAppSelector(canLeave);
  const mayChange = useAppSelector(isMatchedMentee);
  const [asked, setAsked] = useState<{ wish: Wish; earlier?: string }>();

  const [ask, busy] = useSingleRun(async (wish: Wish) => {
    try {
      const earlier = await dispatch(earlyRelease());
      if (!isHere()) return;
      if (wish === "early_release" && earlier?.status === "pending") {
        showToast(Strings.PROFILE_SCREEN.LEAVE_REQUEST_WAITS);
      } else if (wish === "early_release" && earlier?.status === "approved") {
        const isDone = exit_survey_state === "completed";
        if (isDone) showToast(Strings.TOAST_MESSAGES.YOU_HAVE_ALREADY_COMPLETED_THE_OFF_BOARDING_PROCESS);
        resetStackAndNavigate(isDone ? "CertificateScreen" : "EarlyRelease");
      } else setAsked({ wish, earlier: wish === "early_release" ? earlier?.id : undefined });
    } catch (failure) {
      if (isHere()) dispatch(tellFailure(failure));
    }
  });

  const { LEAVE_PROGRAMME, CHANGE_MENTOR } = Strings.PROFILE_SCREEN;
  return (
    <>
      {mayLeave && (
        <SettingRow
          title={LEAVE_PROGRAMME}
          disabled={busy || !isFortnightAgo(created_at)}
          onPress={() => ask("early_release")}
        />
      )}
      {mayChange && <SettingRow title={CHANGE_MENTOR} disabled={busy} onPress={() => ask("mentor_change")} />}
      {asked && <RequestDialog {...asked} onClose={() => setAsked(undefined)} />}
    </>
  );
}
