// `npm start`: the app in a phone-sized window, and the local service that it talks to.
import { createServer } from "node:http";
import { start } from "../../service/start.ts";
import { freePort } from "../ports.ts";
import { firstBundle, startMetro } from "./metro.ts";
import { openBrowser } from "./openBrowser.ts";
import { developmentPage } from "./page.ts";

const servicePort = await freePort(4000);
const appPort = await freePort(8081);
const pagePort = await freePort(3000);

const { service, chapters, password } = await start({
  port: servicePort,
  // Nobody gets mail from here. Its links are meant for the app.
  onSent: ({ to, kind, value }) =>
    console.log(`${to} is sent a ${kind}:  ${value.replace(`:${servicePort}/`, `:${appPort}/`)}`),
});
const metro = startMetro({ port: appPort, serviceUrl: `http://localhost:${servicePort}` });
const page = createServer((_, response) => {
  response.setHeader("content-type", "text/html; charset=utf-8");
  response.end(developmentPage({ appPort, chapters, password }));
}).listen(pagePort, "localhost");

function stop(code: number) {
  metro.kill();
  page.close();
  service.close().finally(() => process.exit(code));
}
for (const signal of ["SIGINT", "SIGTERM", "SIGHUP"] as const) process.once(signal, () => stop(0));
metro.once("exit", () => stop(1));

console.log("Starting the app. The first time takes about half a minute.\n");
await firstBundle(`http://localhost:${appPort}`);

const widest = Math.max(...chapters.flatMap(({ people }) => people.map(({ email }) => email.length)));
const listed = chapters.map(({ title, people }) =>
  [`  ${title}`, ...people.map(({ email, shows }) => `    ${email.padEnd(widest)}  ${shows}`)].join("\n"),
);
console.log(`
TavoraCommunities runs at  http://localhost:${pagePort}

Sign in with the password  ${password}  as

${listed.join("\n\n")}

Ctrl-C ends everything.
`);
openBrowser(`http://localhost:${pagePort}`);
