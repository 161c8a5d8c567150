// Requests, sockets and connectivity. The phone carries them out.
import type { HttpReply, HttpRequest } from "../protocol.ts";
import { EventEmitter } from "./EventEmitter.ts";
import { emit, nothing, phone } from "./host.ts";
import { constants, type Fake, idle } from "./modules.ts";

type Headers = HttpRequest["headers"];
interface Content {
  string?: string;
  formData?: HttpRequest["parts"];
}

/** Behind `XMLHttpRequest`, with Android's arguments. */
async function sendRequest(method: string, url: string, id: number, headers: Headers, content: Content) {
  const request = { method, url, headers, body: content.string, parts: content.formData };
  // A failed request becomes undefined here, so the app hears of it through an event and not as a
  // rejection.
  const reply = await phone.ask("http", request).catch(nothing);
  if (!reply) return emit("didCompleteNetworkResponse", [id, "Network failed"]);
  // The app's XMLHttpRequest follows these events in order: sent, response, data, complete. The
  // body arrives in one piece, and null as the last error means success.
  emit("didSendNetworkData", [id, 1, 1]);
  emit("didReceiveNetworkResponse", [id, reply.status, Object.fromEntries(reply.headers), url]);
  emit("didReceiveNetworkData", [id, reply.text]);
  emit("didCompleteNetworkResponse", [id, null]);
}

let requests = 0;
/**
 * iOS passes one object and expects the id through a callback, whereas Android's caller brings the
 * id along. This turns the first form into the second.
 */
function sendRequestOnIos(
  { method, url, headers, data }: { method: string; url: string; headers: object; data: Content },
  begun: (id: number) => void,
) {
  // The app learns the id before any event carries it, as `sendRequest` emits nothing until the
  // phone has answered.
  begun(++requests);
  sendRequest(method, url, requests, Object.entries(headers), data);
}

/** These two are behind Expo's `fetch`. */
class NativeResponse extends EventEmitter {
  /**
   * Undefined until `start` has its reply, and so are the status, headers and text read from it.
   */
  reply?: HttpReply;
  get _rawHeaders() {
    return this.reply?.headers;
  }
  get status() {
    return this.reply?.status;
  }
  async text() {
    return this.reply?.text;
  }
}
class NativeRequest {
  readonly #response: NativeResponse;
  /**
   * Does nothing until `start` replaces it with a function that rejects the pending request.
   */
  cancel = async () => {};

  constructor(response: NativeResponse) {
    this.#response = response;
  }

  async start(url: string, { method, headers }: HttpRequest, bytes: Uint8Array | null) {
    // The body travels as a line of JSON, so the bytes are decoded to text first.
    const body = bytes ? new TextDecoder().decode(bytes) : undefined;
    // Whichever comes first settles the promise: the phone's reply, its failure or a cancel. After
    // a cancel the phone still finishes its request, but the late reply is ignored. `reply` is set
    // just on success.
    this.#response.reply = await new Promise((resolve, reject) => {
      this.cancel = async () => reject(new Error("Canceled"));
      phone.ask("http", { method, url, headers, body }).then(resolve, reject);
    });
  }
}

export const network: Fake = ({ platform }) => ({
  modules: {
    Networking: { sendRequest: platform === "ios" ? sendRequestOnIos : sendRequest },
    WebSocketModule: {
      // The app chooses the socket's id, and the phone is told it with each call. Protocols and
      // options are dropped here, as are the code and reason on closing.
      connect: (url: string, _protocols: unknown, _options: unknown, id: number) =>
        phone.tell("openSocket", id, url),
      send: (text: string, id: number) => phone.tell("sendOnSocket", id, text),
      close: (_code: number, _reason: string, id: number) => phone.tell("closeSocket", id),
    },
    RNCNetInfo: { getCurrentState: () => phone.ask("connectivity") },
    BlobModule: constants({ BLOB_URI_SCHEME: "blob" }),
    ...idle("FileReaderModule"),
  },
  expoModules: {
    ExpoFetchModule: { NativeRequest, NativeResponse },
    ExpoNetwork: { getIpAddressAsync: async () => "10.0.0.2" },
  },
});
