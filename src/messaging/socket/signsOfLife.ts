import type { Socket } from "phoenix";

const unanswered = new WeakMap<Socket, number>();

export function noteSent(socket: Socket) {
  if (!unanswered.has(socket)) unanswered.set(socket, Date.now());
}
export const noteReceived = (socket: Socket) => void unanswered.delete(socket);

/** Time of the first unanswered event, or now if everything was answered. */
export const silentSince = (socket: Socket) => unanswered.get(socket) ?? Date.now();

const longestSilence = 8000;

/**
 * Pings the server. Resolves to true once it has answered, which means that it has received everything sent before.
 * Replaces a connection that stays silent: the phone's system may take minutes to notice that it is dead.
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
      // Any message restarts the timeout: on a slow connection the answer can take long.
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
