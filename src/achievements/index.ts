// Badges, streaks and certificates: what mentees are proud of.
export { CongraluationBadge } from "./CongraluationBadge";
export { MissionAccomplishedScreen } from "./MissionAccomplishedScreen";
export { EarnedBadgeCard } from "./weeks/EarnedBadgeCard";
export { StreakPair } from "./weeks/StreakPair";
export { WeeklyBadgesContainer } from "./weeks/WeeklyBadgesContainer";
export { WeekStreak } from "./weeks/WeekStreak";
