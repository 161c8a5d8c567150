import type { RequestBody } from "../../core/http";
import { showToast } from "../../core/messages";
import { getProfileDetail, profileSaved, updateProfileDetail } from "../../core/project";
import type { Thunk } from "../../core/state";
import { Strings } from "../../core/texts";
import { submittypeformData } from "./mentorProfile";

interface Written {
  profile: RequestBody;
  /** Attributes of the mentor's user record. */
  person: RequestBody;
}

/**
 * Saves a matching profile with two requests. The profile comes last, as it may be submitted for review: until then
 * home asks for it, also after a restart. Returns whether both succeeded. Failures are shown to the user.
 */
export const saveMentorProfile =
  ({ profile, person }: Written): Thunk<Promise<boolean>> =>
  async (dispatch) => {
    try {
      await dispatch(updateProfileDetail(person));
    } catch {
      return false;
    }
    dispatch(profileSaved(person));
    try {
      await dispatch(submittypeformData(profile));
    } catch {
      showToast(Strings.TOAST_MESSAGES.UNABLE_TO_UPDATE_MENTOR_PROFILE);
      return false;
    }
    dispatch(getProfileDetail());
    return true;
  };
