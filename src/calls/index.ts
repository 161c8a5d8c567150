// Video calls between a mentee and a mentor, and their appointments.
export { AppointmentAnswer } from "./appointments/AppointmentAnswer";
export type { AppointmentParams } from "./appointments/AppointmentScheduleModal";
export { AppointmentScheduleModal } from "./appointments/AppointmentScheduleModal";
export { CallLayer } from "./CallLayer";
export { CodeOfConductScreen } from "./CodeOfConductScreen";
export type { Appointment, CalledChannel } from "./records";
export {
  CodeOfConductRoute,
  DeclineAppointmentRoute,
  DeleteAppointmentRoute,
  VideoCallRoute,
} from "./routes";
export { ZoomTests } from "./ZoomTests";
