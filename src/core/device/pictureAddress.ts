import { Config } from "../Config";
import { isShowable } from "../showable";

type Size = 500 | 1280 | 2000;

/**
 * The address of a stored picture or file, at most as large as asked for. Whole addresses stay as they are.
 * Nothing for a missing id or an unencrypted address, which is where a placeholder belongs.
 */
export function pictureAddress(id: string | null | undefined, size?: Size): string | undefined {
  // Written by some clients in place of a picture that was never uploaded.
  if (!id || id.includes("image/png;base64")) return undefined;
  if (/^[a-z][a-z\d+.-]*:/i.test(id)) return isShowable(id) ? id : undefined;
  const resize = size ? `resize/${size}x${size}/` : "";
  return `${Config.IMAGE_SERVER_CDN.replace(/\/+$/, "")}/${resize}${id.replace(/^\/+/, "")}`;
}

/** Only for pictures that people uploaded: the server's default avatars give way to the app's own. */
export const avatarAddress = (id: string | null | undefined) =>
  id?.includes("tavora-assets") ? pictureAddress(id, 500) : undefined;
