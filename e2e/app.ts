import { AxeBuilder } from "@axe-core/playwright";
import { expect, type Page } from "@playwright/test";
import type { Service } from "../service/index.ts";
import { cy } from "../src/core/texts/cy";
import { en } from "../src/core/texts/en";
import { signedInStorage } from "./signedInStorage.ts";

export type Language = "en" | "cy";

const pressable = ["button", "link", "tab", "menuitem", "checkbox", "radio", "switch"] as const;

/** One phone with the app on it, used as a person uses it. */
export class App {
  /** What the browser complained about. A test fails when anything is left here at its end. */
  readonly complaints: string[] = [];
  readonly page: Page;
  readonly service: Service;
  readonly language: Language;

  constructor(page: Page, service: Service, language: Language) {
    this.page = page;
    this.service = service;
    this.language = language;
    page.on("pageerror", (error) => this.complaints.push(error.stack ?? String(error)));
    page.on("console", (message) => {
      // What the service refuses, and what a lost connection breaks, is the business of the test itself.
      const isReply = message.text().startsWith("Failed to load resource");
      if (message.type() === "error" && !isReply) this.complaints.push(message.text());
    });
  }

  /** The app's own words in the language of the test. */
  get texts(): typeof en {
    return (this.language === "cy" ? cy : en) as typeof en;
  }

  /** Starts the app with what the phone holds. */
  async open(): Promise<void> {
    await this.page.goto("/");
  }

  /** Starts the app with this person signed in: "mia". */
  async signIn(firstName: string): Promise<void> {
    const storage = await signedInStorage(this.service.url, firstName);
    if (this.language === "cy") storage.set("ENGLISH", "cy");
    const localStorage = Array.from(storage, ([name, value]) => ({ name, value }));
    await this.page.context().setStorageState({
      cookies: [],
      origins: [{ origin: this.service.url, localStorage }],
    });
    await this.open();
  }

  /** Ends the app and starts it again. */
  async reload(): Promise<void> {
    await this.page.reload();
  }

  /** Without a connection, as in a tunnel: running requests and the live connection break. */
  async goOffline(): Promise<void> {
    await this.page.context().setOffline(true);
  }

  async goOnline(): Promise<void> {
    await this.page.context().setOffline(false);
  }

  /** Presses the one control whose spoken name holds these words. */
  async press(name: string | RegExp): Promise<void> {
    const controls = pressable.map((role) => this.page.getByRole(role, { name }));
    await controls.reduce((all, each) => all.or(each)).click();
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
