import { tellFailure } from "../../core/messages";
import type { RootState, Thunk } from "../../core/state";
import { Strings } from "../../core/texts";
import { systemAlert } from "../../platform/systemAlert";
import { acceptScheduleCall } from "./requests";

/** What a link to a conversation says about the appointment there. */
export interface LinkedAnswer {
  channelId: number;
  answer: "accept" | "decline";
  appointmentId: string;
}

/** Reads "42?call=7&state=accept", also as mails write it: "42?call=3D7&state=3Daccept". */
export function readAnswer(link: string): Omit<LinkedAnswer, "channelId"> | undefined {
  const answer = (["accept", "decline"] as const).find((word) => link.includes(word));
  const [, appointmentId] = /=(?:3D)?(\d+)/.exec(link) ?? [];
  return answer && appointmentId ? { answer, appointmentId } : undefined;
}

/** The answer that a link has brought and no conversation has given yet. */
export const linkedAnswer = (state: RootState) => state.scheduleCallReducer.linkedAnswer;
export const answerLinked = (answer: LinkedAnswer | null) => ({ type: "ANSWER_LINKED", answer });

/** Says how it went. A refused answer is given again only by another press on the link. */
export const acceptAppointment =
  (appointmentId: string): Thunk<Promise<void>> =>
  (dispatch) =>
    dispatch(acceptScheduleCall(appointmentId)).then(
      () => systemAlert(Strings.SCHEDULE_SCREEN.ACCEPTED_SCHEDULED),
      (reason) => dispatch(tellFailure(reason)),
    );
