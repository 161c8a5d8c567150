// Video calls between a mentee and a mentor, and their appointments.
export { CodeOfConductScreen } from "./CodeOfConductScreen";
export { DeclineAppointmentScreen } from "./DeclineAppointmentScreen";
