import { useRef, useState } from "react";
import type { RequestBody } from "../../core/http";
import { showToast } from "../../core/messages";
import { getProfileDetail, updateProfileDetail } from "../../core/project";
import { useAppDispatch } from "../../core/state";
import { Strings } from "../../core/texts";
import { submittypeformData } from "./mentorProfile";

interface Written {
  profile: RequestBody;
  /** Attributes of the mentor's user record. */
  person: RequestBody;
  forReview: boolean;
}

/**
 * Saves a matching profile with two requests. If only the first succeeds, a retry sends just the second, unless the
 * first one's data has changed.
 */
export function useSaving() {
  const dispatch = useAppDispatch();
  const arrived = useRef<string>(undefined);
  // After the first request the server already reports the profile as submitted, although the second may fail.
  const [isHalfSubmitted, setHalfSubmitted] = useState(false);

  /** Returns whether both requests succeeded. Failures are shown to the user. */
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
