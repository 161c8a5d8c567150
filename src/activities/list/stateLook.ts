import { capitalizeFirstLetter } from "../../core/formatting";
import { Strings } from "../../core/texts";

interface StateLook {
  ground: readonly [string, string];
  /** Missing if there is no progress to show. */
  label?: string | null;
  action: string;
  /** Read-only: archived members can open it too. */
  onlyReads?: boolean;
}

const finished = ["#000046", "#1cb5e0"] as const;

/** How an activity's state is displayed, and which button it has. */
export function stateLook(state: string | undefined): StateLook {
  const { DO_ACTIVITY, COMPLETE_ACTIVITY, REVIEW_ANSWER, SEE_ANSWERS } = Strings.ACTIVITIES_SCREEN;
  const { COMPLETED, REJECTED } = Strings.ACTIVITY;
  switch (state) {
    case undefined:
    case "unstarted":
      return { ground: ["#025b9e", "#28e9d9"], action: DO_ACTIVITY };
    case "started":
      return { ground: ["#999999", "#000000"], action: COMPLETE_ACTIVITY };
    case "rejected":
      return { ground: finished, label: REJECTED, action: REVIEW_ANSWER };
    case "completed":
      return { ground: finished, label: COMPLETED, action: SEE_ANSWERS, onlyReads: true };
    case "flagged":
      return { ground: finished, action: SEE_ANSWERS, onlyReads: true };
    default:
      return { ground: finished, label: capitalizeFirstLetter(state), action: SEE_ANSWERS, onlyReads: true };
  }
}
