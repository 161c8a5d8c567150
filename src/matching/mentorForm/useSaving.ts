import { useRef, useState } from "react";
import type { RequestBody } from "../../core/http";
import { showToast } from "../../core/messages";
import { getProfileDetail, updateProfileDetail } from "../../core/project";
import { useAppDispatch } from "../../core/state";
import { Strings } from "../../core/texts";
import { submittypeformData } from "./mentorProfile";

interface Written {
  profile: RequestBody;
  /** What belongs to the mentor's own record. */
  person: RequestBody;
  forReview: boolean;
}

/**
 * Saves a matching profile, which goes to the server in two parts. When only the first arrives, the next attempt
 * sends the second alone, unless the first has changed.
 */
export function useSaving() {
  const dispatch = useAppDispatch();
  const arrived = useRef<string>(undefined);
  // The first reply says already that the profile is submitted.
  const [isHalfSubmitted, setHalfSubmitted] = useState(false);

  /** Gives whether both parts have arrived; the user has been told otherwise. */
  async function save({ profile, person, forReview }: Written): Promise<boolean> {
    const content = JSON.stringify(profile);
    if (arrived.current !== content) {
      setHalfSubmitted(forReview || isHalfSubmitted);
      try {
        await dispatch(submittypeformData(profile));
      } catch {
        showToast(Strings.TOAST_MESSAGES.UNABLE_TO_UPDATE_MENTOR_PROFILE);
        return false;
      }
      arrived.current = content;
    }
    try {
      await dispatch(updateProfileDetail(person));
    } catch {
      return false;
    }
    arrived.current = undefined;
    setHalfSubmitted(false);
    dispatch(getProfileDetail());
    return true;
  }
  return { save, isHalfSubmitted };
}
