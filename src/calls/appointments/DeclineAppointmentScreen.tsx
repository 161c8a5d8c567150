import { ReasonDialog } from "../../components";
import { tellFailure } from "../../core/messages";
import { type Thunk, useAppDispatch } from "../../core/state";
import { Strings, useLanguage } from "../../core/texts";
import { systemAlert } from "../../platform/systemAlert";
import { declineScheduleCall } from "./requests";
import { loadAppointments } from "./standing";

interface DeclineAppointmentProps {
  channelId: number;
  appointmentId: string;
  /** Closes the pop-up. */
  showDeclineModal: () => void;
}

/** Asks for a reason and declines the appointment. On failure it stays open and keeps the text. */
export function DeclineAppointmentScreen({ showDeclineModal, ...appointment }: DeclineAppointmentProps) {
  useLanguage();
  const dispatch = useAppDispatch();
  const { DECLINE_REASON, DECLINE_REASON_MESSAGE } = Strings.SCHEDULE_SCREEN;
  return (
    <ReasonDialog
      name={`why appointment ${appointment.appointmentId} is declined`}
      title={DECLINE_REASON}
      placeholder={DECLINE_REASON_MESSAGE}
      onClose={showDeclineModal}
      onSubmit={async (reason) => {
        const isDone = await dispatch(decline(appointment, reason));
        if (isDone) showDeclineModal();
        return isDone;
      }}
    />
  );
}

/** Resolves to true if the appointment is declined or no longer exists. */
const decline =
  (
    { channelId, appointmentId }: Omit<DeclineAppointmentProps, "showDeclineModal">,
    reason: string,
  ): Thunk<Promise<boolean>> =>
  async (dispatch) => {
    const { DECLINE_SCHEDULE } = Strings.SCHEDULE_SCREEN;
    try {
      const appointments = await dispatch(loadAppointments(channelId));
      const appointment = appointments.find(({ id }) => String(id) === appointmentId);
      if (appointment) await dispatch(declineScheduleCall({ appointment, reason }));
      systemAlert(appointment ? DECLINE_SCHEDULE : Strings.CALL_NOTICES.NO_APPOINTMENT);
      return true;
    } catch (failure) {
      dispatch(tellFailure(failure));
      return false;
    }
  };
