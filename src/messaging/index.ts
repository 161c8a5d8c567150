// Conversations between a mentee, the mentor, groups and the support team, and what the app tells its user.
export { MessageScreen, ReportMessageScreen } from "./chat";
export type { ChatHeader } from "./conversation/openChannel";
export { NotificationScreen } from "./notifications/NotificationScreen";
export type { ChatMessage } from "./records";
