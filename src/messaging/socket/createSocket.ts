import { Socket } from "phoenix";
import { Config } from "../../core/Config";
import { cleaned } from "../../core/incoming";
import { isHeard, noteReceived, noteSent } from "./signsOfLife";
import { longestHandshake, TimedWebSocket } from "./TimedWebSocket";

const longestPause = 30_000;

/** Exponential backoff with jitter, so that phones don't all reconnect at the same moment. */
const reconnectAfterMs = (tries: number) =>
  Math.min(longestPause, 100 * 2 ** tries) * (0.5 + Math.random() / 2);

/** Ignores malformed frames: an exception would break the connection. */
function decode(frame: string, receive: (message: object) => void) {
  let parts: unknown;
  try {
    parts = JSON.parse(frame);
  } catch {
    return;
  }
  if (!Array.isArray(parts)) return;
  const [join_ref, ref, topic, event, payload] = parts;
  receive({ join_ref, ref, topic, event, payload: cleaned({ payload }).payload ?? {} });
}

/** A connection for one project. Phoenix reconnects and rejoins the topics automatically after an unexpected close. */
export function createSocket(sessionId: string, projectId: string): Socket {
  const socket = new Socket(Config.SOCKET_BASE_URL, {
    params: { session_token: sessionId, project_id: projectId },
    transport: TimedWebSocket,
    reconnectAfterMs,
    decode,
    logger: (kind) => (kind === "push" ? noteSent : noteReceived)(socket),
  });
  // Ping at once: if the connection dies right after the handshake, the topics would wait for it.
  socket.onOpen(() => void isHeard(socket));
  return socket;
}

/** Settles with the outcome of the first attempt. */
export function connected(socket: Socket): Promise<void> {
  return new Promise((resolve, reject) => {
    const settle = (outcome: () => void) => () => {
      socket.off(listeners);
      clearTimeout(timer);
      outcome();
    };
    // A socket closed by `disconnect` may send no event.
    const timer = setTimeout(settle(reject), longestHandshake);
    const listeners = [
      socket.onOpen(settle(resolve)),
      socket.onError(settle(reject)),
      socket.onClose(settle(reject)),
    ];
  });
}
