// The chat screen: one conversation at a time.
export { MessageScreen } from "./MessageScreen";
export { ReportMessageScreen } from "./ReportMessageScreen";
