import { tellFailure } from "../../core/messages";
import type { RootState, Thunk } from "../../core/state";
import { Strings } from "../../core/texts";
import { systemAlert } from "../../platform/systemAlert";
import { acceptScheduleCall } from "./requests";

/** An answer to an appointment from a deep link. */
export interface LinkedAnswer {
  channelId: number;
  answer: "accept" | "decline";
  appointmentId: string;
}

/** Parses "42?call=7&state=accept", also in the quoted-printable form of emails: "42?call=3D7&state=3Daccept". */
export function readAnswer(link: string): Omit<LinkedAnswer, "channelId"> | undefined {
  const answer = (["accept", "decline"] as const).find((word) => link.includes(word));
  const [, appointmentId] = /=(?:3D)?(\d+)/.exec(link) ?? [];
  return answer && appointmentId ? { answer, appointmentId } : undefined;
}

/** The answer from a deep link until the conversation has handled it. */
export const linkedAnswer = (state: RootState) => state.scheduleCallReducer.linkedAnswer;
export const answerLinked = (answer: LinkedAnswer | null) => ({ type: "ANSWER_LINKED", answer });

/** Reports the outcome to the user. No automatic retry: the user presses the link again. */
export const acceptAppointment =
  (appointmentId: string): Thunk<Promise<void>> =>
  (dispatch) =>
    dispatch(acceptScheduleCall(appointmentId)).then(
      () => systemAlert(Strings.SCHEDULE_SCREEN.ACCEPTED_SCHEDULED),
      (reason) => dispatch(tellFailure(reason)),
    );
