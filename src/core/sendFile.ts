import axios, { type AxiosError } from "axios";
import { Platform } from "react-native";
import { Config } from "./Config";
import { Endpoints } from "./Endpoints";
import { type Failure, type Reply, withPatience } from "./http";
import { authorization } from "./session/authorization";

/** Reply of the attachment server. The id is used in avatars, messages and posts. */
export interface StoredFile {
  id?: string;
  filename?: string;
  format?: string;
  size?: number;
}

export interface Upload {
  form: FormData;
  /** The matching page of the web client, for the Referer header: "channels/42". */
  page?: string;
  /** Cancels the upload. */
  controller?: AbortController;
}

const secondsWithoutProgress = 5 * 60;

/** Uses axios because `fetch` reports no upload progress. */
export async function send({ form, page = "", controller }: Upload): Promise<Reply<StoredFile>> {
  const token = await authorization();
  const headers = {
    "Content-Type": "multipart/form-data",
    "Cache-Control": "no-cache",
    // Browsers set this header themselves and forbid scripts to change it.
    ...(Platform.OS === "web" ? {} : { Referer: Config.WEB_CLIENT_URL + page }),
    ...(token ? { Authorization: token } : {}),
  };
  const address = Config.ATTACHMENT_URL + Endpoints.UPLOAD_ATTACHMENTS;
  try {
    const post = (signal: AbortSignal, signOfLife: () => void) =>
      axios.post<StoredFile>(address, form, { headers, signal, onUploadProgress: signOfLife });
    const reply = await withPatience(secondsWithoutProgress, post, controller);
    return { status: reply.status, headers: { ...reply.headers }, data: reply.data };
  } catch (reason) {
    throw { status: (reason as AxiosError).response?.status, data: {} } satisfies Failure;
  }
}
