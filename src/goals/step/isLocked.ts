import { programmeTime } from "../../core/programmeDates";

/** A step opens at its moment; a bare day begins at midnight UTC. Without a date that can be read it is open. */
export const isLocked = (unlockDate: string | null | undefined, now = Date.now()) =>
  !!unlockDate && programmeTime(unlockDate).valueOf() > now;
