import { AxeBuilder } from "@axe-core/playwright";
import { expect, type Page } from "@playwright/test";
import type { Service } from "../../service/index.ts";
import { cy } from "../../src/core/texts/cy";
import { en } from "../../src/core/texts/en";
import { pressLikePeople } from "./hand.ts";
import { signedInStorage } from "./signedInStorage.ts";
import { words } from "./words.ts";

export type Language = "en" | "cy";

/** The files of the web build, which an installed app contains, and the links that start it. */
const appFiles = /^[^?]+:\d+\/((_expo|assets|channels|invitations|passwords|emails)\/.*|sign-in)?(\?.*)?$/;

/** Errors with this text are expected by a test. */
export const intendedFault = "A fault of the test";

const pressable = ["button", "link", "tab", "menuitem", "checkbox", "radio", "switch"] as const;

/** A phone with the app, with the actions of a user. */
export class App {
  /** Errors logged by the browser. Any that are left at the end fail the test. */
  readonly complaints: string[] = [];
  readonly page: Page;
  readonly service: Service;
  readonly language: Language;
  /** The URL of the web build. Browsers store data by origin. */
  readonly #origin: string;
  #person: string | undefined;

  constructor(page: Page, service: Service, language: Language, origin = service.url) {
    pressLikePeople(page);
    this.page = page;
    this.#origin = origin;
    this.service = service;
    this.language = language;
    page.on("pageerror", (error) => {
      // A test that moves the clock forward while an icon font is on its way gets its time-out.
      if (!/Fetching the font family/.test(String(error))) this.complaints.push(error.stack ?? String(error));
    });
    page.on("console", (message) => {
      // Failed requests and lost connections are checked by the tests themselves.
      const isReply = /^(Failed to load resource|WebSocket connection to)/.test(message.text());
      const isIntended = message.text().includes(intendedFault);
      if (message.type() === "error" && !isReply && !isIntended) this.complaints.push(message.text());
    });
  }

  /** The app's texts in the language of the test. */
  get texts(): typeof en {
    return (this.language === "cy" ? cy : en) as typeof en;
  }

  /** Starts the app with the data stored on the phone. */
  async open(path = "/"): Promise<void> {
    await this.page.goto(path);
  }

  /** Sets the phone's font scale before the app starts: 2 is twice the normal size. */
  async setLetters(scale: number): Promise<void> {
    const browser = await this.page.context().newCDPSession(this.page);
    await browser.send("Page.setFontSizes", { fontSizes: { standard: Math.round(16 * scale) } });
  }

  /** Opens a deep link while the app is running. */
  async receive(link: string): Promise<void> {
    await this.page.evaluate((address) => {
      history.pushState(null, "", address);
      dispatchEvent(new PopStateEvent("popstate"));
    }, link);
  }

  /** Taps a push notification while the app is running. */
  async tapNotification(content: object): Promise<void> {
    const data = { payload: JSON.stringify(content) };
    await this.page.evaluate((detail) => dispatchEvent(new CustomEvent("push", { detail })), {
      platform: "android",
      data,
      wasTapped: true,
    });
  }

  /** Starts the app with this person signed in: "mia". */
  async signIn(firstName: string): Promise<void> {
    this.#person = firstName;
    await this.store(await signedInStorage(this.service.url, firstName));
    await this.open();
  }

  /** Sets the phone's stored data, including the language, before the app starts. */
  async store(values: Map<string, string>): Promise<void> {
    const localStorage = [...values, ["ENGLISH", this.language]].map(([name = "", value = ""]) => ({
      name,
      value,
    }));
    await this.page.context().setStorageState({
      cookies: [],
      origins: [{ origin: this.#origin, localStorage }],
    });
  }

  /** Restarts the app. */
  async reload(): Promise<void> {
    await this.page.reload();
  }

  /** Blocks all requests, but the app itself can still be started. */
  async goOffline(): Promise<void> {
    const context = this.page.context();
    // Race: a page that has just been loaded may send its first requests before Chromium takes it offline.
    await context.route("**/api/**", (route) => route.abort("internetdisconnected"));
    await context.route(appFiles, async (route) => route.fulfill({ response: await route.fetch() }));
    await context.setOffline(true);
    // Browsers keep open WebSockets when they go offline.
    this.service.dropConnections(this.#person);
  }

  async goOnline(): Promise<void> {
    const context = this.page.context();
    await context.setOffline(false);
    // Waits for running handlers, which would fail without their route.
    await context.unrouteAll({ behavior: "wait" });
  }

  /** From the next start on, rendering a text that contains this word throws an error. */
  async addFault(word: string): Promise<void> {
    await this.page.addInitScript(
      ([fault, message]) => {
        const exec = RegExp.prototype.exec;
        RegExp.prototype.exec = function (text) {
          if (fault && String(text).includes(fault)) throw new Error(message);
          return exec.call(this, text);
        };
      },
      [word, intendedFault],
    );
  }

  /** Presses the only control whose accessibility label contains these English words, in the test's language. */
  async press(english: string | RegExp): Promise<void> {
    const name = typeof english === "string" ? words(english, this.language) : english;
    const controls = pressable.map((role) => this.page.getByRole(role, { name }));
    const control = controls.reduce((all, each) => all.or(each));
    // Retries, as the control may have been found on a screen that was just closing. The timeout is long for a busy
    // machine: a press that took effect must not count as failed.
    await expect(() => control.click({ timeout: 8_000 })).toPass({ timeout: 12_000 });
  }

  /** Pull-to-refresh. */
  async pullDown(): Promise<void> {
    await this.page.mouse.move(100, 500);
    await this.page.mouse.wheel(0, -200);
  }

  /** Runs accessibility checks, except for colour contrast, which is determined by the design. */
  async expectAccessible(): Promise<void> {
    const { violations } = await new AxeBuilder({ page: this.page })
      .setLegacyMode()
      .disableRules("color-contrast")
      .analyze();
    const serious = violations.filter(({ impact }) => impact === "serious" || impact === "critical");
    const found = serious.map(({ help, nodes }) => `${help}: ${nodes.map(({ html }) => html).join("\n  ")}`);
    expect(found, "accessibility").toEqual([]);
  }
}
