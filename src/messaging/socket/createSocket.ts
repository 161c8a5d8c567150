import { Socket } from "phoenix";
import { Config } from "../../core/Config";
import { cleaned } from "../../core/incoming";
import { isHeard, noteReceived, noteSent } from "./signsOfLife";
import { longestHandshake, TimedWebSocket } from "./TimedWebSocket";

const longestPause = 30_000;

/** Quick at first; later ever longer, and never all phones at once. */
const reconnectAfterMs = (tries: number) =>
  Math.min(longestPause, 100 * 2 ** tries) * (0.5 + Math.random() / 2);

/** What can't be read is passed over, or it would end the connection for everything that follows. */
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

/** A connection for one project. After an unasked close it connects again by itself and rejoins its topics. */
export function createSocket(sessionId: string, projectId: string): Socket {
  const socket = new Socket(Config.SOCKET_BASE_URL, {
    params: { session_token: sessionId, project_id: projectId },
    transport: TimedWebSocket,
    reconnectAfterMs,
    decode,
    logger: (kind) => (kind === "push" ? noteSent : noteReceived)(socket),
  });
  // A line may die right behind the handshake, and the topics would wait for it.
  socket.onOpen(() => void isHeard(socket));
  return socket;
}

/** Settles with the outcome of the first try to connect. */
export function connected(socket: Socket): Promise<void> {
  return new Promise((resolve, reject) => {
    const settle = (outcome: () => void) => () => {
      socket.off(listeners);
      clearTimeout(timer);
      outcome();
    };
    // A socket that is closed meanwhile says nothing more.
    const timer = setTimeout(settle(reject), longestHandshake);
    const listeners = [
      socket.onOpen(settle(resolve)),
      socket.onError(settle(reject)),
      socket.onClose(settle(reject)),
    ];
  });
}
