// Video calls between a mentee and a mentor, and their appointments.
export { AppointmentAnswer } from "./appointments/AppointmentAnswer";
export { CallLayer } from "./CallLayer";
export { CodeOfConductScreen } from "./CodeOfConductScreen";
