// `npm start`: shows the app on two phones in the browser, with the local service.
import { serve } from "@hono/node-server";
import { startService } from "../../service/index.ts";
import { freePort } from "../ports.ts";
import { firstBundle, startMetro } from "./metro.ts";
import { openBrowser } from "./openBrowser.ts";
import { developmentPage } from "./page.ts";

/**
 * A found port can be higher than the wanted one, so everything below passes on these variables
 * instead of fixed numbers.
 */
const servicePort = await freePort(4000);
const appPort = await freePort(8081);
const pagePort = await freePort(3000);

const service = await startService({ port: servicePort });
const metro = startMetro({ port: appPort, serviceUrl: `http://localhost:${servicePort}` });
const page = serve({
  fetch: developmentPage({ appPort, service }).fetch,
  port: pagePort,
  hostname: "localhost",
});

function stop(code: number) {
  metro.kill();
  page.close();
  // Exits only after the service has closed, and also when closing fails.
  service.close().finally(() => process.exit(code));
}
for (const signal of ["SIGINT", "SIGTERM", "SIGHUP"] as const) process.once(signal, () => stop(0));
// Without Metro the phones have nothing to load, so its end also ends the page and the service,
// with code 1.
metro.once("exit", () => stop(1));

console.log("Starting the app. The first time takes about half a minute.\n");
// Holds the browser back until Metro has answered with a bundle.
await firstBundle(`http://localhost:${appPort}`);

const url = `http://localhost:${pagePort}`;
console.log(`\nTavoraCommunities runs at  ${url}  with people to sign in as.\nCtrl-C ends everything.\n`);
openBrowser(url);
