import { fileFields, uploadOnce } from "../../core/attachments";
import type { FileData } from "../../core/device";
import { requestBody } from "../../core/http";
import { showToast } from "../../core/messages";
import { getProfileDetail, getUserDetails, updateProfileDetail, userId } from "../../core/project";
import { briefly, heardBeforeLeaving } from "../../core/running";
import type { Thunk } from "../../core/state";
import { Strings } from "../../core/texts";

/** An avatar offered by the server. */
export interface DefaultAvatar {
  url?: string;
  content_type?: string;
}

interface AvatarFields {
  avatar_id?: string;
  avatar_filename: string | null;
  avatar_content_type?: string;
  avatar_size: number | null;
}

const save =
  (fields: AvatarFields): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const id = userId(getState()) ?? "";
    const { data } = await dispatch(updateProfileDetail({ ...requestBody("users", fields, id), id }));
    const isHeldBack = fields.avatar_filename !== null && data?.attributes?.is_avatar_in_moderation === true;
    const texts = Strings.VALIDATION_MESSAGES;
    showToast(
      isHeldBack ? texts.PROFILE_PICTURE_NEEDS_TO_BE_APPROVED : texts.PROFILE_PICTURE_UPDATED_SUCCESSFULLY,
      { long: true },
    );
    // The picture is saved even if this reload fails.
    await briefly(Promise.allSettled([dispatch(getUserDetails()), dispatch(getProfileDetail())]));
  };

/**
 * Uploads a picture and sets it as the user's avatar. Shows an error and rejects on failure. `upload`: the one of a
 * dialog that can cancel it.
 */
export const saveOwnPicture =
  (file: FileData, upload = uploadOnce): Thunk<Promise<void>> =>
  (dispatch, getState) => {
    const sending = dispatch(upload(file, `users/${userId(getState())}/edit`));
    return heardBeforeLeaving(sending.then((stored) => dispatch(save(fileFields("avatar", stored)))));
  };

/** The same for an avatar offered by the server. */
export const saveDefaultAvatar = ({ url, content_type }: DefaultAvatar) =>
  save({ avatar_id: url, avatar_filename: null, avatar_content_type: content_type, avatar_size: null });
