import { partsOf } from "./storedParts";

/**
 * Slices that exist nowhere but on this phone: what the user has written and the server doesn't have. They are saved
 * first, and all others make room for them. They outlast a switch of projects, and a session that ended without the
 * user's doing.
 */
export const onlyHere = ["doubts", "offlineMessageToSend", "preserveMessageText", "written"] as const;

export const isStoredOnlyHere = (key: string) => onlyHere.some((slice) => key.startsWith(partsOf(slice)));
