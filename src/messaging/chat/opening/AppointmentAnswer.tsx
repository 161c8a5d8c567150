/*
 * Takes an accept-or-decline answer out of the shared state once it belongs to the channel on
 * display. Accepting is dispatched straight away. Declining moves the appointment's id into local
 * state, which keeps the decline screen up until its callback clears it.
 */
import { useEffect, useState } from "react";
import { DeclineAppointmentScreen } from "../../../calls";
import { acceptAppointment, answerLinked, getScheduleCall, linkedAnswer } from "../../../calls/data";
import { membership } from "../../../core/project";
import { useAppDispatch, useAppSelector } from "../../../core/state";

/** A link has brought an answer to an appointment of this channel: accepts it, or asks why it is declined. */
export function AppointmentAnswer({ channelId }: { channelId: number }) {
  const dispatch = useAppDispatch();
  const projectId = useAppSelector((state) => membership(state)?.attributes?.project_id);
  const linked = useAppSelector(linkedAnswer);
  const [declined, setDeclined] = useState<string>();
  useEffect(() => {
    if (linked?.channelId !== channelId) return;
    // Cleared before acting, so that the effect's next run finds no answer to carry out twice.
    // `linked` still holds the old value here.
    dispatch(answerLinked(null));
    if (linked.answer === "accept") {
      dispatch(acceptAppointment(linked.appointmentId));
      return;
    }
    if (projectId !== undefined) dispatch(getScheduleCall({ channelId, projectId }));
    setDeclined(linked.appointmentId);
  }, [dispatch, linked, channelId, projectId]);

  return declined ? (
    <DeclineAppointmentScreen appointmentId={declined} showDeclineModal={() => setDeclined(undefined)} />
  ) : null;
}
