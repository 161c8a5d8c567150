// Badges, streaks and certificates: what mentees are proud of.
export { badgeOf } from "./badgeCatalog";
export { CongraluationBadge } from "./CongraluationBadge";
export { MissionAccomplishedScreen } from "./MissionAccomplishedScreen";
