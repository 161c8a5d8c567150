import { useEffect } from "react";
import { useAppDispatch, useAppSelector } from "../../core/state";
import { DeclineAppointmentScreen } from "./DeclineAppointmentScreen";
import { acceptAppointment, answerLinked, linkedAnswer } from "./link";

/** Handles the answer to an appointment from a deep link: accepts it, or asks for the reason to decline. */
export function AppointmentAnswer({ channelId }: { channelId: number }) {
  const dispatch = useAppDispatch();
  const linked = useAppSelector(linkedAnswer);
  const isOwn = linked?.channelId === channelId;
  const accepted = isOwn && linked.answer === "accept" ? linked.appointmentId : undefined;
  useEffect(() => {
    if (accepted === undefined) return;
    dispatch(answerLinked(null));
    dispatch(acceptAppointment(accepted));
  }, [dispatch, accepted]);

  return isOwn && linked.answer === "decline" ? (
    <DeclineAppointmentScreen
      channelId={channelId}
      appointmentId={linked.appointmentId}
      showDeclineModal={() => dispatch(answerLinked(null))}
    />
  ) : null;
}
