import type { Server } from "node:http";
import { join } from "node:path";
import { createAdaptorServer } from "@hono/node-server";
import { serveStatic } from "@hono/node-server/serve-static";
import { Hono } from "hono";
import { cors } from "hono/cors";
import { api } from "./api/routes.ts";
import type { Gate } from "./interception.ts";
import { formRoutes } from "./pages/forms.ts";
import { siteRoutes } from "./pages/site.ts";
import { fontRoutes } from "./pictures/fonts.ts";
import { fileRoutes } from "./pictures/routes.ts";
import { families } from "./resources/index.ts";
import { searchRoutes } from "./search.ts";
import type { Stage } from "./stage.ts";

/** `webBuild`: a folder with the app's web build, to be served at the same URL. */
export function createServer(stage: Stage, gate: Gate, webBuild?: string): Server {
  const app = new Hono({ getPath });
  // The web build runs on another port. Caching the CORS preflight for a day saves a request before each call.
  app.use(cors({ origin: "*", allowMethods: ["GET", "POST", "PUT", "PATCH", "DELETE"], maxAge: 86_400 }));
  if (webBuild) app.use(serveStatic({ root: webBuild }));
  app.use(gate.middleware);
  app.route("/api", api(stage, families));
  app.route("/", fileRoutes(stage));
  app.route("/", fontRoutes);
  app.route("/", siteRoutes(stage));
  app.route("/", formRoutes(stage));
  app.route("/", searchRoutes(stage));
  // Fallback for deep links: every other path opens the app.
  if (webBuild) app.get("/:link{(?!api/|images/).*}", serveStatic({ path: join(webBuild, "index.html") }));
  app.notFound((context) => context.json({ errors: [{ title: "Not Found", detail: "Not Found" }] }, 404));

  const server = createAdaptorServer({ fetch: app.fetch, overrideGlobalObjects: false }) as Server;
  server.on("upgrade", (request, stream, head) => {
    if (!stage.rooms.upgrade(request, stream, head)) stage.chat.hub.upgrade(request, stream, head);
  });
  return server;
}

/** Normalises paths, as the app's URLs have duplicate and trailing slashes. */
const getPath = (request: Request) =>
  new URL(request.url).pathname.replace(/\/+/g, "/").replace(/(.)\/$/, "$1");
