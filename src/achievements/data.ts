import type { ListDocument, RecordDocument } from "../core/http";
import { sliceReducer } from "../core/remote";

interface AchievementState {
  fetching: boolean;
  earnedBatchDataPayload?: ListDocument | null;
  availableBatchDataPayload: ListDocument | null;
  messageStreakPayload: RecordDocument | null;
  badgePayload: ListDocument | null;
  missionPayload: ListDocument | null;
  certificatePayload: RecordDocument<{ certificate_pdf: string | null }> | null;
  error?: string;
}

/** What badges, streaks and certificates keep in the store. */
export const achievementsReducers = {
  achievementReducer: sliceReducer<AchievementState>(
    {
      fetching: false,
      earnedBatchDataPayload: null,
      availableBatchDataPayload: null,
      messageStreakPayload: null,
      badgePayload: null,
      missionPayload: null,
      certificatePayload: null,
    },
    {},
  ),
};
