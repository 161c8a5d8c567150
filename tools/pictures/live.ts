import { test } from "../../e2e/support/test.ts";
import { startService } from "../../service/index.ts";
import { freePort } from "../ports.ts";

/** Loads the app from a running development server, with a separate local service for each screenshot. */
export const onRunningApp = (appPort: string) =>
  test.extend<object, { servicePort: number }>({
    baseURL: `http://localhost:${appPort}`,
    servicePort: [
      // biome-ignore lint/correctness/noEmptyPattern: Playwright requires a destructured first argument for fixtures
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
