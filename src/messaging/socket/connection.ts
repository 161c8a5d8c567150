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
  /** Missing while the session is being read from the device. */
  socket?: Socket;
}

// One connection at a time, for the current project.
let current: Connection | undefined;

/** Returns the socket before it is connected. Creates it if necessary. */
export const projectSocket =
  (project: string | number): Thunk<Promise<Socket>> =>
  (dispatch) => {
    const projectId = String(project);
    if (current?.projectId === projectId) return current.opening;

    async function open() {
      const sessionId = (await deviceStorage.read("USER_DATA"))?.data?.id;
      // The user has signed out or switched projects meanwhile.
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

/** Connects for a project. Rejects with a text for the user if the first attempt fails, but keeps retrying. */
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

/** Replaces the connection, which may be dead without a close event. */
export function socketReconnect() {
  if (current?.socket) start(current.socket).catch(() => undefined);
}

/** Retries at once instead of waiting for the backoff. Doesn't interrupt a running attempt. */
export function endPause() {
  if (current?.socket && !isAlive(current.socket)) socketReconnect();
}

export function socketDisconnect() {
  current?.socket?.disconnect();
  current = undefined;
}
