// The chat: one conversation at a time, with everything that can be done in it.
export { MessageScreen } from "./MessageScreen";
export { ReportMessageScreen } from "./ReportMessageScreen";
