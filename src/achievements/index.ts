// Badges, streaks and certificates: what mentees are proud of.
export { CongraluationBadge } from "./CongraluationBadge";
export { MissionAccomplishedScreen } from "./MissionAccomplishedScreen";
