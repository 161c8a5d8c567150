// Goals and their steps, the mood about them, and the end of a programme: recap, farewell and certificate.
export { AreaChart } from "./mood/AreaChart";
