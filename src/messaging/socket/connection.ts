import type { Socket } from "phoenix";
import type { Thunk } from "../../core/state";
import { deviceStorage } from "../../core/storage";
import { joinNotifications } from "../notifications/live";
import { connected, createSocket } from "./createSocket";
import { connectAnew } from "./signsOfLife";

export const CANNOT_CONNECT = "Cannot connect.";

interface Connection {
  projectId: string;
  opening: Promise<Socket>;
  /** Missing while the sign-in is being read. */
  socket?: Socket;
}

// The app has one connection at a time, for the project that the user is in.
let current: Connection | undefined;

/** The connection of a project, whether it stands already or not. */
export const projectSocket =
  (project: string | number): Thunk<Promise<Socket>> =>
  (dispatch) => {
    const projectId = String(project);
    if (current?.projectId === projectId) return current.opening;

    async function open() {
      const sessionId = (await deviceStorage.read("USER_DATA"))?.data?.id;
      // Signed out, or gone to another project meanwhile.
      if (!sessionId || current !== connection) {
        if (current === connection) current = undefined;
        throw CANNOT_CONNECT;
      }
      connection.socket = createSocket(sessionId, projectId);
      dispatch(joinNotifications(connection.socket, sessionId));
      return connection.socket;
    }
    socketDisconnect();
    const connection = { projectId } as Connection;
    current = connection;
    connection.opening = open();
    return connection.opening;
  };

/** Connects for a project; rejects with a text for the user, and goes on trying all the same. */
export const socketConnect =
  (project: string | number): Thunk<Promise<string>> =>
  async (dispatch) => {
    const held = current?.projectId === String(project) ? current : undefined;
    if (held && (!held.socket || isAlive(held.socket))) return "Already connected.";
    return start(await dispatch(projectSocket(project)));
  };

const isAlive = (socket: Socket) => socket.isConnected() || socket.connectionState() === "connecting";

async function start(socket: Socket) {
  connectAnew(socket);
  try {
    await connected(socket);
  } catch {
    throw CANNOT_CONNECT;
  }
  return "Connected.";
}

/** Connects anew at once, for a connection that may be dead without anybody having said so. */
export function socketReconnect() {
  if (current?.socket) start(current.socket).catch(() => undefined);
}

/** Whoever asks again doesn't wait for the pause between two tries to connect. A try under way goes on. */
export function endPause() {
  if (current?.socket && !isAlive(current.socket)) socketReconnect();
}

export function socketDisconnect() {
  current?.socket?.disconnect();
  current = undefined;
}
