import { useNavigation } from "@react-navigation/native";
import { type ReactElement, useEffect, useState } from "react";
import { showToast } from "../core/messages";
import { useParams } from "../core/navigation";
import { useAppDispatch } from "../core/state";
import { Strings } from "../core/texts";
import { DeclineAppointmentScreen } from "./appointments/DeclineAppointmentScreen";
import { DeleteAppointmentScreen } from "./appointments/DeleteAppointmentScreen";
import { CodeOfConductScreen } from "./CodeOfConductScreen";
import { callMayBegin } from "./call/callMayBegin";

// Pop-ups that can also be opened as routes. Without their parameters, they go back.

export function CodeOfConductRoute() {
  const { channel } = useParams<"CodeOfConductScreen">();
  const dispatch = useAppDispatch();
  const { goBack } = useNavigation();
  const [mayBegin] = useState(() => channel && dispatch(callMayBegin()));
  return orBack(mayBegin && channel && <CodeOfConductScreen channel={channel} showVideoCallModal={goBack} />);
}

export function DeleteAppointmentRoute() {
  const { appointment } = useParams<"DeleteAppointmentScreen">();
  const { goBack } = useNavigation();
  return orBack(
    appointment && (
      <DeleteAppointmentScreen appointment={appointment} showModal={goBack} onDeleted={goBack} />
    ),
  );
}

export function DeclineAppointmentRoute() {
  const { channelId, appointmentId } = useParams<"DeclineAppointmentScreen">();
  const { goBack } = useNavigation();
  return orBack(
    channelId !== undefined && appointmentId !== undefined && (
      <DeclineAppointmentScreen {...{ channelId, appointmentId }} showDeclineModal={goBack} />
    ),
  );
}

/** The call overlay lies above all screens, so this route only goes back. */
export const VideoCallRoute = () => <LeadsBack />;

const orBack = (screen: ReactElement | false | undefined) => screen || <LeadsBack />;

function LeadsBack() {
  const { goBack } = useNavigation();
  useEffect(() => {
    showToast(Strings.BROKEN.SCREEN);
    goBack();
  }, [goBack]);
  return null;
}
