import { type ChildProcess, spawn } from "node:child_process";
import { join } from "node:path";
import { setTimeout as wait } from "node:timers/promises";
import { expoSettings, projectFolder } from "../run.ts";

type Options = { port: number; serviceUrl: string };

/** Starts the development server, which rebuilds when a file is saved. */
export function startMetro({ port, serviceUrl }: Options): ChildProcess {
  const expo = join(projectFolder, "node_modules/expo/bin/cli");
  const metro = spawn(process.execPath, [expo, "start", "--port", String(port)], {
    cwd: projectFolder,
    env: { ...process.env, ...expoSettings, EXPO_PUBLIC_LOCAL_SERVICE: serviceUrl },
    stdio: ["ignore", "pipe", "pipe"],
  });
  metro.stdout.on("data", printFromTheAppOn(process.stdout));
  metro.stderr.on("data", printFromTheAppOn(process.stderr));
  return metro;
}

// Output of the tools that isn't useful to developers.
const chatter = /^(Starting|Waiting on|Logs for your project|.*Failed to download the latest version)|^\s*$/;

const printFromTheAppOn = (stream: NodeJS.WriteStream) => (text: Buffer) => {
  const lines = text.toString().split("\n");
  const news = lines.filter((line) => !chatter.test(line));
  if (news.length > 0) stream.write(`${news.join("\n")}\n`);
};

/** Waits for the first bundle, so that the app appears without delay. */
export async function firstBundle(url: string): Promise<void> {
  for (;;) {
    const page = await fetch(url).then(
      (reply) => reply.text(),
      () => undefined,
    );
    const bundle = page?.match(/src="([^"]+\.bundle[^"]*)"/)?.[1];
    if (bundle) return void (await fetch(new URL(bundle, url))).body?.cancel();
    await wait(200);
  }
}
