// Conversations between a mentee, the mentor, groups and the support team, and what the app tells its user.
export { MessageScreen, ReportMessageScreen } from "./chat";
export { NotificationScreen } from "./notifications/NotificationScreen";
