import { test } from "../../e2e/support/test.ts";
import { startService } from "../../service/index.ts";
import { freePort } from "../ports.ts";

/** Takes the app from a running development server, yet gives each picture a service of its own. */
export const onRunningApp = (appPort: string) =>
  test.extend<object, { servicePort: number }>({
    baseURL: `http://localhost:${appPort}`,
    servicePort: [
      // biome-ignore lint/correctness/noEmptyPattern: the test runner reads what a fixture needs from here
      async ({}, use) => use(await freePort(20_000 + (process.pid % 10_000))),
      { scope: "worker" },
    ],
    launchOptions: [
      async ({ launchOptions, servicePort }, use) => {
        const toOwnService = `--host-resolver-rules=MAP localhost:40* 127.0.0.1:${servicePort}`;
        await use({ ...launchOptions, args: [...(launchOptions.args ?? []), toOwnService] });
      },
      { scope: "worker" },
    ],
    service: async ({ servicePort }, use) => {
      const service = await startService({ port: servicePort });
      await use(service);
      await service.close();
    },
  });
