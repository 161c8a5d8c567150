import { test as base, expect, type Page } from "@playwright/test";
import { type Service, startService } from "../../service/index.ts";
import { App, type Language } from "./app.ts";

export { expect };

type Options = {
  /** The phone's language. */
  language: Language;
};

type Fixtures = {
  /** Each test has its own service, through which it acts for other people. */
  service: Service;
  app: App;
  /** Opens another phone with its own session. Without a name nobody is signed in. */
  secondWindow: (firstName?: string) => Promise<App>;
};

export const test = base.extend<Options & Fixtures>({
  language: ["en", { option: true }],

  // biome-ignore lint/correctness/noEmptyPattern: the test runner reads what a fixture needs from here
  service: async ({}, use) => {
    const service = await startService({ webBuild: process.env.WEB_BUILD });
    await use(service);
    await service.close();
  },

  baseURL: async ({ service }, use) => use(service.url),

  app: async ({ page, service, language, baseURL }, use) => {
    const app = new App(page, service, language, baseURL);
    if (language === "cy") {
      speakWelsh(service);
      await app.store(new Map());
    }
    await use(app);
    await endRoutes(page);
    expect(app.complaints, "errors in the browser").toEqual([]);
  },

  secondWindow: async ({ browser, contextOptions, service, language }, use) => {
    const windows: App[] = [];
    await use(async (firstName) => {
      const page = await browser.newPage(contextOptions);
      const app = new App(page, service, language);
      windows.push(app);
      await (firstName ? app.signIn(firstName) : app.open());
      return app;
    });
    for (const { page, complaints } of windows) {
      await endRoutes(page);
      await page.context().close();
      expect(complaints, "errors in the second window").toEqual([]);
    }
  },
});

/** Route handlers that are still running when the page closes would fail the test. */
async function endRoutes(page: Page) {
  if (page.isClosed()) return;
  for (const owner of [page, page.context()]) await owner.unrouteAll({ behavior: "ignoreErrors" });
}

/** Sets all users to Welsh, in projects that offer it. */
function speakWelsh({ records }: Service) {
  for (const user of records.users.all) user.language = "dy";
  for (const partner of records.partners.all) partner.multilingual_enabled = true;
}
