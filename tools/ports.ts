/*
 * Finds a port by listening on one after another: with 4000 and 4001 taken, a wanted 4000 gives
 * 4002.
 */
import { createServer } from "node:net";

/** First free port, starting from `wanted`. */
export async function freePort(wanted: number): Promise<number> {
  for (let port = wanted; ; port++) if (await isFree(port)) return port;
}

function isFree(port: number): Promise<boolean> {
  const server = createServer();
  return new Promise((resolve) => {
    server.once("error", () => resolve(false));
    // Released before answering, so that the caller can bind it.
    server.listen(port, () => server.close(() => resolve(true)));
  });
}
