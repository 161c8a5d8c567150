import { partsOf } from "./storedParts";

/**
 * Slices that exist only on this phone: unsent texts and messages. When storage is full they are saved first and cached
 * server data makes room. They survive a switch of projects and a session that ended by itself (expired, access lost).
 */
export const onlyHere = ["doubts", "offlineMessageToSend", "preserveMessageText", "written"] as const;

export const isStoredOnlyHere = (key: string) => onlyHere.some((slice) => key.startsWith(partsOf(slice)));
