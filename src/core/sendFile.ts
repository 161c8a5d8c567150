import axios, { type AxiosError } from "axios";
import { Platform } from "react-native";
import { Config } from "./Config";
import { Endpoints } from "./Endpoints";
import { type Failure, type Reply, withPatience } from "./http";
import { authorization } from "./session/authorization";

/** What the attachment server says of a stored file; its id goes into avatars, messages and posts. */
export interface StoredFile {
  id?: string;
  filename?: string;
  format?: string;
  size?: number;
}

export interface Upload {
  form: FormData;
  /** The web client's page that corresponds to this upload: "channels/42". */
  page?: string;
}

const secondsWithoutProgress = 5 * 60;

/** Sends one file to the attachment server. Unlike `fetch`, axios tells how an upload gets on. */
export async function send({ form, page = "" }: Upload): Promise<Reply<StoredFile>> {
  const token = await authorization();
  const headers = {
    "Content-Type": "multipart/form-data",
    "Cache-Control": "no-cache",
    // Browsers set their own, and complain about any other.
    ...(Platform.OS === "web" ? {} : { Referer: Config.WEB_CLIENT_URL + page }),
    ...(token ? { Authorization: token } : {}),
  };
  const address = Config.ATTACHMENT_URL + Endpoints.UPLOAD_ATTACHMENTS;
  try {
    const reply = await withPatience(secondsWithoutProgress, (signal, signOfLife) =>
      axios.post<StoredFile>(address, form, { headers, signal, onUploadProgress: signOfLife }),
    );
    return { status: reply.status, headers: { ...reply.headers }, data: reply.data };
  } catch (reason) {
    throw { status: (reason as AxiosError).response?.status, data: {} } satisfies Failure;
  }
}
