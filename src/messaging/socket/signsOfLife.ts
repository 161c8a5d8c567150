import type { Socket } from "phoenix";

const unanswered = new WeakMap<Socket, number>();

export function noteSent(socket: Socket) {
  if (!unanswered.has(socket)) unanswered.set(socket, Date.now());
}
export const noteReceived = (socket: Socket) => void unanswered.delete(socket);

/** Since when nothing has come back over the connection, though something was sent. */
export const silentSince = (socket: Socket) => unanswered.get(socket) ?? Date.now();

const longestSilence = 8000;

/**
 * Whether the server has heard everything up to now. A connection on which nothing comes back any more is replaced,
 * though it claims to stand: the phone's system may notice its end after many minutes.
 */
export function isHeard(socket: Socket): Promise<boolean> {
  return new Promise((resolve) => {
    let timer: ReturnType<typeof setTimeout>;
    const end = (isHeard: boolean) => () => {
      clearTimeout(timer);
      socket.off(listeners);
      resolve(isHeard);
    };
    const wait = () => {
      clearTimeout(timer);
      timer = setTimeout(() => {
        end(false)();
        if (socket.isConnected()) connectAnew(socket);
      }, longestSilence);
    };
    const listeners = [
      // On a slow line the answer can be long in coming; whatever comes before it is a sign of life.
      socket.onMessage(wait),
      socket.onOpen(end(false)),
      socket.onClose(end(false)),
      socket.onError(end(false)),
    ];
    wait();
    if (!socket.ping(end(true))) end(false)();
  });
}

export function connectAnew(socket: Socket) {
  socket.disconnect();
  socket.connect();
}
