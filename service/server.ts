import type { Server } from "node:http";
import { createAdaptorServer } from "@hono/node-server";
import { Hono } from "hono";
import { cors } from "hono/cors";
import { api } from "./api/routes.ts";
import type { Gate } from "./interception.ts";
import { formRoutes } from "./pages/forms.ts";
import { siteRoutes } from "./pages/site.ts";
import { fileRoutes } from "./pictures/routes.ts";
import { families } from "./resources/index.ts";
import type { Stage } from "./stage.ts";

export function createServer(stage: Stage, gate: Gate): Server {
  const app = new Hono({ getPath });
  // The web build runs on another port; a day's memory saves it a pre-flight before every request.
  app.use(cors({ origin: "*", allowMethods: ["GET", "POST", "PUT", "PATCH", "DELETE"], maxAge: 86_400 }));
  app.use(gate.middleware);
  app.route("/api", api(stage, families));
  app.route("/", fileRoutes(stage));
  app.route("/", siteRoutes());
  app.route("/", formRoutes(stage));
  app.notFound((context) => context.json({ errors: [{ title: "Not Found", detail: "Not Found" }] }, 404));

  const server = createAdaptorServer({ fetch: app.fetch, overrideGlobalObjects: false }) as Server;
  server.on("upgrade", (request, stream, head) => stage.chat.hub.upgrade(request, stream, head));
  return server;
}

/** The app's addresses hold doubled and trailing slashes in many places; they mean nothing. */
const getPath = (request: Request) =>
  new URL(request.url).pathname.replace(/\/+/g, "/").replace(/(.)\/$/, "$1");
