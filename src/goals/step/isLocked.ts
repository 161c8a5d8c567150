import { programmeTime } from "../../core/programmeDates";

/**
 * Whether the unlock time is still ahead. A date without a time means midnight UTC. Missing or invalid dates count as
 * unlocked.
 */
export const isLocked = (unlockDate: string | null | undefined, now = Date.now()) =>
  !!unlockDate && programmeTime(unlockDate).valueOf() > now;
