import { AxeBuilder } from "@axe-core/playwright";
import { expect, type Page } from "@playwright/test";
import type { Service } from "../../service/index.ts";
import { cy } from "../../src/core/texts/cy";
import { en } from "../../src/core/texts/en";
import { pressLikePeople } from "./hand.ts";
import { signedInStorage } from "./signedInStorage.ts";
import { words } from "./words.ts";

export type Language = "en" | "cy";

/** What an installed app brings along. */
const appFiles = /^[^?]+:\d+\/((_expo|assets)\/.*)?(\?.*)?$/;

/** A complaint with these words is what a test wanted. */
export const intendedFault = "A fault of the test";

const pressable = ["button", "link", "tab", "menuitem", "checkbox", "radio", "switch"] as const;

/** One phone with the app on it, used as a person uses it. */
export class App {
  /** What the browser complained about. A test fails when anything is left here at its end. */
  readonly complaints: string[] = [];
  readonly page: Page;
  readonly service: Service;
  readonly language: Language;
  /** Where the app comes from; a browser keeps what it stores by this. */
  readonly #origin: string;
  #person: string | undefined;

  constructor(page: Page, service: Service, language: Language, origin = service.url) {
    pressLikePeople(page);
    this.page = page;
    this.#origin = origin;
    this.service = service;
    this.language = language;
    page.on("pageerror", (error) => this.complaints.push(error.stack ?? String(error)));
    page.on("console", (message) => {
      // What the service refuses, and what a lost connection breaks, is the business of the test itself.
      const isReply = /^(Failed to load resource|WebSocket connection to)/.test(message.text());
      const isIntended = message.text().includes(intendedFault);
      if (message.type() === "error" && !isReply && !isIntended) this.complaints.push(message.text());
    });
  }

  /** The app's own words in the language of the test. */
  get texts(): typeof en {
    return (this.language === "cy" ? cy : en) as typeof en;
  }

  /** Starts the app with what the phone holds. */
  async open(path = "/"): Promise<void> {
    await this.page.goto(path);
  }

  /** Sets how large the phone shows letters, before the app starts: twice as large as usual with 2. */
  async setLetters(scale: number): Promise<void> {
    const browser = await this.page.context().newCDPSession(this.page);
    await browser.send("Page.setFontSizes", { fontSizes: { standard: Math.round(16 * scale) } });
  }

  /** Opens a link while the app runs. */
  async receive(link: string): Promise<void> {
    await this.page.evaluate((address) => {
      history.pushState(null, "", address);
      dispatchEvent(new PopStateEvent("popstate"));
    }, link);
  }

  /** Starts the app with this person signed in: "mia". */
  async signIn(firstName: string): Promise<void> {
    this.#person = firstName;
    await this.store(await signedInStorage(this.service.url, firstName));
    await this.open();
  }

  /** What the phone holds before the app starts, the choice of language included. */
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

  /** Ends the app and starts it again. */
  async reload(): Promise<void> {
    await this.page.reload();
  }

  /** Takes the phone into a tunnel: nothing gets through, but the app itself can still be started. */
  async goOffline(): Promise<void> {
    const context = this.page.context();
    await context.route(appFiles, async (route) => route.fulfill({ response: await route.fetch() }));
    await context.setOffline(true);
    // Browsers leave an open connection alone.
    this.service.dropConnections(this.#person);
  }

  async goOnline(): Promise<void> {
    const context = this.page.context();
    await context.setOffline(false);
    // Taking a route away while it answers would make it fail.
    await context.unrouteAll({ behavior: "wait" });
  }

  /** After the next start no text with this word in it can be drawn. */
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

  /** Presses the one control whose spoken name holds these words of the English app. */
  async press(english: string | RegExp): Promise<void> {
    const name = typeof english === "string" ? words(english, this.language) : english;
    const controls = pressable.map((role) => this.page.getByRole(role, { name }));
    const control = controls.reduce((all, each) => all.or(each));
    // What was found on a screen that was just going is looked for again on the next one. A busy machine needs its time:
    // a press that took effect must not count as failed.
    await expect(() => control.click({ timeout: 8_000 })).toPass({ timeout: 12_000 });
  }

  /** Loads the page anew, as a pull at its top does on a phone. */
  async pullDown(): Promise<void> {
    await this.page.mouse.move(100, 500);
    await this.page.mouse.wheel(0, -200);
  }

  /** Finds what keeps people with a screen reader or a keyboard out. The palette's contrast is given. */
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
