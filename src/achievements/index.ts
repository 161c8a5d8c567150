// Badges, streaks and certificates of mentees.
export { AchievementScreen } from "./AchievementScreen";
export { Badges } from "./BadgesInSection";
export { CongraluationBadge } from "./CongraluationBadge";
export { EarnedModal } from "./EarnedModal";
export { MissionAccomplishedScreen } from "./MissionAccomplishedScreen";
export { EarnedBadgeCard } from "./weeks/EarnedBadgeCard";
export { StreakPair } from "./weeks/StreakPair";
export { WeeklyBadgesContainer } from "./weeks/WeeklyBadgesContainer";
export { WeekStreak } from "./weeks/WeekStreak";
