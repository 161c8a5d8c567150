import { useCallback, useEffect, useState } from "react";
import { EmptyView, Form, WhenLoaded } from "../../components";
import { firstTitle } from "../../core/http";
import { tellFailure } from "../../core/messages";
import { useParams, useSetParams } from "../../core/navigation";
import { knownProjectId } from "../../core/project";
import { type Thunk, useAppDispatch, useAppSelector } from "../../core/state";
import { Strings, useLanguage } from "../../core/texts";
import { systemAlert } from "../../platform/systemAlert";
import { AppointmentForm } from "./AppointmentForm";
import { AppointmentView } from "./AppointmentView";
import { type Draft, draftOf, newDraft } from "./draft";
import { proposeOnce, updateScheduleCall } from "./requests";
import { appointmentChannel, loadAppointments, standingAppointment } from "./standing";
import { at } from "./times";

export interface AppointmentParams {
  /** "pending" while an existing appointment is being moved. */
  scheduleCallStatus: "scheduled" | "pending";
  showAppointmentScreenModal: (status: "scheduled" | "deleted") => void;
}

/** Shows the appointment of the open conversation, or the form to propose one. */
export function AppointmentScheduleModal() {
  useLanguage();
  const channel = useAppSelector(appointmentChannel);
  return channel ? <Appointments key={channel.channelId} {...channel} /> : <EmptyView />;
}

function Appointments({ channelId, channelName }: { channelId: number; channelName: string }) {
  const dispatch = useAppDispatch();
  const setParams = useSetParams<"AppointmentScheduleModal">();
  const { scheduleCallStatus, showAppointmentScreenModal } = useParams<"AppointmentScheduleModal">();
  const list = useAppSelector((state) => state.scheduleCallReducer.getScheduleCallPayload);
  const [loaded, setLoaded] = useState<"busy" | "yes" | string>("busy");
  const load = useCallback(async () => {
    setLoaded("busy");
    setLoaded(
      await dispatch(loadAppointments(channelId)).then(
        () => "yes",
        (reason) => firstTitle(reason) ?? "",
      ),
    );
  }, [dispatch, channelId]);
  useEffect(() => void load(), [load]);

  const standing = standingAppointment(list, channelId);
  const isMoving = standing !== undefined && scheduleCallStatus === "pending";
  const show = (status: AppointmentParams["scheduleCallStatus"]) => setParams({ scheduleCallStatus: status });
  async function finish(status: "scheduled" | "deleted") {
    show("scheduled");
    showAppointmentScreenModal?.(status);
    await load();
  }
  return (
    <Form>
      <WhenLoaded
        ready={loaded === "yes"}
        busy={loaded === "busy"}
        failed={loaded !== "busy" && loaded}
        onRetry={load}
      >
        {standing && !isMoving ? (
          <AppointmentView
            appointment={standing}
            onEdit={() => show("pending")}
            onDeleted={() => finish("deleted")}
          />
        ) : (
          <AppointmentForm
            name={standing ? `appointment ${standing.id}` : `appointment in ${channelId}`}
            initial={standing ? draftOf(standing) : newDraft()}
            channelName={channelName}
            onSubmit={async (draft) => {
              const isSent = await dispatch(send(draft, channelId, standing?.id));
              if (isSent) await finish("scheduled");
              return isSent;
            }}
          />
        )}
      </WhenLoaded>
    </Form>
  );
}

/** Creates the appointment, or moves the one with this id. Resolves to whether the server has accepted it. */
const send =
  (draft: Draft, channelId: number, id?: string): Thunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const { title, description, day, time, duration } = draft;
    const { SUCCESSFULL_MESSAGE, RESCHEDULE_SUCCESSFULL_MESSAGE } = Strings.SCHEDULE_SCREEN;
    try {
      const proposal = {
        channel_id: channelId,
        project_id: await knownProjectId({ getState }),
        title,
        description,
        start: at(day, time),
        duration,
      };
      await dispatch(id ? updateScheduleCall({ id, proposal }) : proposeOnce(proposal));
      systemAlert(id ? RESCHEDULE_SUCCESSFULL_MESSAGE : SUCCESSFULL_MESSAGE);
      return true;
    } catch (reason) {
      dispatch(tellFailure(reason));
      return false;
    }
  };
