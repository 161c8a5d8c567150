import { capitalizeFirstLetter } from "../../core/formatting";
import { Strings } from "../../core/texts";

interface StateLook {
  ground: readonly [string, string];
  /** How far it has come, where that is worth saying. */
  label?: string | null;
  action: string;
  /** The mentee only reads: archived members may do that, too. */
  onlyReads?: boolean;
}

const finished = ["#000046", "#1cb5e0"] as const;

/** How an activity shows how far it has come, and what can be done with it. */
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
