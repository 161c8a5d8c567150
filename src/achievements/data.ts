import type { Document, ListDocument, RecordDocument, Resource } from "../core/http";
import { type Reducers, remoteCases, sliceReducer } from "../core/remote";
import {
  availableBatch,
  badgeData,
  certficateDownload,
  earnedBatch,
  messageStreak,
  missionBatch,
} from "./badges";

/** What the server says of a badge; names and pictures are the app's own, by `id` from "1" to "10". */
export interface Badge {
  title: string;
  earned_percentage: number;
}
/** A badge that the mentee has, with the day it was earned. */
export type EarnedBadge = Resource<Badge> & { date?: string };

export interface MessageStreak {
  streak?: number;
  running_week?: number;
  total_weeks?: number;
  /** Monday first; 1 where a message was sent. */
  current_week?: (string | number)[];
}

interface AchievementState {
  fetching: boolean;
  earnedBatchDataPayload?: Document<EarnedBadge[]> | null;
  availableBatchDataPayload: ListDocument<Badge> | null;
  messageStreakPayload: RecordDocument<{ message_streak: MessageStreak }> | null;
  badgePayload: ListDocument<Badge> | null;
  missionPayload: ListDocument<Pick<Badge, "title">> | null;
  /** A PDF as base64 text; null until the mission is accomplished. */
  certificatePayload: RecordDocument<{ certificate_pdf: string | null }> | null;
  error?: string;
}

/** What badges, streaks and certificates keep in the store. */
export const achievementsReducers: Reducers<{ achievementReducer: AchievementState }> = {
  achievementReducer: sliceReducer(
    {
      fetching: false,
      earnedBatchDataPayload: null,
      availableBatchDataPayload: null,
      messageStreakPayload: null,
      badgePayload: null,
      missionPayload: null,
      certificatePayload: null,
    },
    {
      ...remoteCases(earnedBatch),
      ...remoteCases(availableBatch),
      ...remoteCases(badgeData),
      ...remoteCases(messageStreak),
      ...remoteCases(missionBatch),
      ...remoteCases(certficateDownload),
    },
  ),
};

export { badgeOf } from "./badgeCatalog";
export {
  availableBatch,
  badgeData,
  badgesLeft,
  earnedBatch,
  hasEarned,
  loadBadges,
  loadMessageStreak,
  missionBatch,
} from "./badges";
export { downloadCertificate } from "./certificate";
