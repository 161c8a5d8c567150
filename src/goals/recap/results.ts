import { plainText } from "../../components/html/plainText";
import { Strings } from "../../core/texts";
import type { SelfAssessment } from "../../profile/data";

type Verdict = Partial<SelfAssessment> | undefined;

/** Removes the last part of the text, which is meant only for the mentee. */
export const withoutFarewell = (html: string | undefined) => html?.split("Before you go:")[0] ?? "";

/** Suggested message to the mentor about the results. Empty if one of the two surveys is missing. */
export function shareText(entry: Verdict, exit: Verdict, mentor: string, mentee: string): string {
  if (!entry || !exit) return "";
  const {
    I_HAVE_RECEIVED_MY_MENTORING_JOURNEY_RESULTS,
    I_WANTED_TO_SHARE_THIS_WITH_YOU_AND_GET_YOUR_THOUGHTS,
  } = Strings.RECAP_SCREEN;
  const { header, paragraph_summery, ending_statement } = exit;
  return [
    `${Strings.GENERIC_LANDING_PAGE.HI} ${mentor},`,
    I_HAVE_RECEIVED_MY_MENTORING_JOURNEY_RESULTS,
    ...[header, paragraph_summery, withoutFarewell(ending_statement)].map((html) => plainText(html)),
    I_WANTED_TO_SHARE_THIS_WITH_YOU_AND_GET_YOUR_THOUGHTS,
    mentee,
  ]
    .filter(Boolean)
    .join("\n\n");
}

/** Suggested message from the mentor to the mentee. */
export function praise(exit: Verdict, mentee: string, projectEndDate: string): string {
  const {
    IVE_JUST_SEEN_YOUR_MENTORING_JOURNEY_RESULTS_AND_I_WANTED_TO_SAY_WELL_DONE_ETC: wellDone,
    PLEASE_TAKE_A_FEW_MOMENTS_TO_COMPLETE_YOUR_EXIT_QUESTIONNAIRE_ETC: pleaseComplete,
  } = Strings.RECAP_SCREEN.MENTOR;
  const words = exit ? Strings.formatString(wellDone, { projectEndDate }) : pleaseComplete;
  return `${Strings.GENERIC_LANDING_PAGE.HI} ${mentee},\n\n${words}`;
}
