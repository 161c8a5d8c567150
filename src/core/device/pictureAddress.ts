import { Config } from "../Config";
import { isShowable } from "../showable";

type Size = 500 | 1280 | 2000;

/**
 * URL of a stored picture or file, scaled down to `size`. Full URLs are returned as they are. Undefined for a missing
 * id or an unencrypted URL: show a placeholder then.
 */
export function pictureAddress(id: string | null | undefined, size?: Size): string | undefined {
  // Some clients store this text in place of an id when no picture was uploaded.
  if (!id || id.includes("image/png;base64")) return undefined;
  if (/^[a-z][a-z\d+.-]*:/i.test(id)) return isShowable(id) ? id : undefined;
  const resize = size ? `resize/${size}x${size}/` : "";
  return `${Config.IMAGE_SERVER_CDN.replace(/\/+$/, "")}/${resize}${id.replace(/^\/+/, "")}`;
}

/** Undefined for the server's default avatars, so that the app's own placeholder is shown. */
export const avatarAddress = (id: string | null | undefined) =>
  id?.includes("tavora-assets") ? pictureAddress(id, 500) : undefined;
