// Badges, streaks and certificates: what mentees are proud of.
export { badgeOf } from "./badgeCatalog";
