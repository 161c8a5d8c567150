import { useEffect, useState } from "react";
import { DeclineAppointmentScreen } from "../../../calls";
import { appointmentLink, getScheduleCall } from "../../../calls/data";
import { membership } from "../../../core/project";
import { useAppDispatch, useAppSelector } from "../../../core/state";

/** The user came through a link that answers an appointment: accepts it, or asks why it is declined. */
export function AppointmentAnswer({ channelId }: { channelId: number }) {
  const dispatch = useAppDispatch();
  const projectId = useAppSelector((state) => membership(state)?.attributes?.project_id);
  const [declined, setDeclined] = useState<string>();
  useEffect(() => {
    let isHere = true;
    async function answer() {
      const link = await appointmentLink.read();
      if (!link || !isHere) return;
      if (link.answer === "accept") return dispatch(appointmentLink.accept(link));
      if (projectId !== undefined) dispatch(getScheduleCall({ channelId, projectId }));
      setDeclined(link.appointmentId);
    }
    void answer();
    return () => {
      isHere = false;
    };
  }, [dispatch, channelId, projectId]);

  function close() {
    setDeclined(undefined);
    void appointmentLink.done();
  }
  return declined ? <DeclineAppointmentScreen appointmentId={declined} showDeclineModal={close} /> : null;
}
