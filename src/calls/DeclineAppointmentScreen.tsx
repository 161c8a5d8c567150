import { ReasonDialog } from "../components";
import { firstTitle } from "../core/http";
import { showToast } from "../core/messages";
import { type Thunk, useAppDispatch } from "../core/state";
import { Strings, useLanguage } from "../core/texts";
import { systemAlert } from "../platform/systemAlert";
import { declineScheduleCall } from "./appointments";

interface DeclineAppointmentProps {
  appointmentId: string;
  /** Closes the pop-up. */
  showDeclineModal: () => void;
}

/** Asks why an appointment is declined, and tells the other one. */
export function DeclineAppointmentScreen({ appointmentId, showDeclineModal }: DeclineAppointmentProps) {
  useLanguage();
  const dispatch = useAppDispatch();
  const { DECLINE_REASON, DECLINE_REASON_MESSAGE } = Strings.SCHEDULE_SCREEN;
  return (
    <ReasonDialog
      title={DECLINE_REASON}
      placeholder={DECLINE_REASON_MESSAGE}
      onClose={showDeclineModal}
      onSubmit={async (reason) => {
        showDeclineModal();
        await dispatch(decline(appointmentId, reason));
      }}
    />
  );
}

const decline =
  (appointmentId: string, reason: string): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const appointments = getState().scheduleCallReducer.getScheduleCallPayload?.data ?? [];
    const appointment = appointments.find(({ id }) => String(id) === appointmentId);
    if (!appointment) {
      showToast(Strings.APP_NOTICES.SOMETHING_WENT_WRONG);
      return;
    }
    try {
      await dispatch(declineScheduleCall({ appointment, reason }));
      systemAlert(Strings.SCHEDULE_SCREEN.DECLINE_SCHEDULE);
    } catch (failure) {
      const title = firstTitle(failure);
      if (title) showToast(title);
    }
  };
