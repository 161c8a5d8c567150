// Chat with the mentor or mentee, groups and the support team, and the list of notifications.
export { MessageScreen, ReportMessageScreen } from "./chat";
export type { ChatHeader } from "./conversation/openChannel";
export { NotificationScreen } from "./notifications/NotificationScreen";
export type { ChatMessage } from "./records";
