import { ReasonDialog } from "../../components";
import type { Resource } from "../../core/http";
import { tellFailure } from "../../core/messages";
import { type Thunk, useAppDispatch } from "../../core/state";
import { Strings, useLanguage } from "../../core/texts";
import { systemAlert } from "../../platform/systemAlert";
import type { Appointment } from "../records";
import { cancelScheduleCall } from "./requests";

interface DeleteAppointmentProps {
  appointment: Resource<Appointment>;
  /** Closes the pop-up. */
  showModal: () => void;
  onDeleted: () => void;
}

export function DeleteAppointmentScreen({ appointment, showModal, onDeleted }: DeleteAppointmentProps) {
  useLanguage();
  const dispatch = useAppDispatch();
  const { DELETE_REASON, DELETE_REASON_MESSAGE } = Strings.SCHEDULE_SCREEN;
  return (
    <ReasonDialog
      name={`why appointment ${appointment.id} is cancelled`}
      title={DELETE_REASON}
      placeholder={DELETE_REASON_MESSAGE}
      onClose={showModal}
      // The reason isn't sent: the server has no field for it.
      onSubmit={async () => {
        const isDone = await dispatch(cancel(appointment));
        if (isDone) onDeleted();
        return isDone;
      }}
    />
  );
}

const cancel =
  (appointment: Resource<Appointment>): Thunk<Promise<boolean>> =>
  async (dispatch) => {
    try {
      await dispatch(cancelScheduleCall(appointment));
      systemAlert(Strings.SCHEDULE_SCREEN.DELETE_SCHEDULE);
      return true;
    } catch (reason) {
      dispatch(tellFailure(reason));
      return false;
    }
  };
