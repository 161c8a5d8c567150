import { writeFile } from "node:fs/promises";
import { DEMONSTRATION_PASSWORD } from "../../service/index.ts";
import { cy } from "../../src/core/texts/cy";
import { en } from "../../src/core/texts/en";
import type { App } from "./app.ts";
import { answerLost, fate } from "./badLine.ts";
import { Chance } from "./chance.ts";
import { clashes } from "./clashes.ts";
import { desk } from "./desks.ts";
import { openRoute, stepBack } from "./everyRoute.ts";
import { interruption } from "./interruptions.ts";
import { Ledger } from "./ledger.ts";
import { mixedLanguages } from "./mixedLanguages.ts";
import { type Control, look, type Sight } from "./sight.ts";

/** In milliseconds. Shorter than the app's own timeouts, which are a minute for requests and five for uploads. */
const longestWait = 4000;

/** Valid codes and passwords for forms. */
const keys = [
  [/password|cyfrinair/i, DEMONSTRATION_PASSWORD],
  [/access code|cod mynediad/i, "ORCH33"],
] as const;

/** These end the walk too early, so they are pressed rarely. */
const leaving = ["Sign out", "Sign Out", "Allgofnodi"];

const spoken = [en, cy].map(({ APP_NOTICES }) => APP_NOTICES.SPOKEN);
const menus = spoken.map(({ MENU }) => MENU);
const homes = [...menus, "Log in", "Mewngofnodi", "Sign out", "Allgofnodi"];
const closing = [
  ...spoken.flatMap(({ CLOSE, BACK }) => [CLOSE, BACK]),
  ...[en.RETRY, cy.RETRY],
  ...["Dismiss", "Cancel", "Canslo", "Cau", "OK", "Iawn", "I'd like to stay", "Hoffwn i aros"],
];

/** Search fields: their text is not kept. */
const search = /search|chwilio/i;
/** A field of every sign-in and sign-up form. Those are not kept either. */
const account = /password|cyfrinair|email or phone|ebost neu rif/i;

/** Controls that are likely to lead to a form. */
const inviting =
  /add|edit|write|report|ask|change|note|communit|article|ychwanegu|golygu|ysgrifennu|adrodd|gofyn|newid|nodyn|cymun|erthygl/i;

/** Controls that discard the text on the page. */
const discarding = /cancel|canslo|discard|gwared|delete|dileu|remove|tynnu|leave without/i;

/** A monkey test: uses the app at random over a bad connection and records what users would complain about. */
export class Walker {
  readonly findings: string[] = [];
  /** The actions so far, newest last. */
  readonly trail: string[] = [];
  readonly #app: App;
  /** Undefined: starts signed out. */
  readonly #person: string | undefined;
  readonly #chance: Chance;
  readonly #pressed = new Map<string, number>();
  readonly #ledger: Ledger;
  #lastPress: Control | undefined;
  #isOffline = false;
  #hasBegunOffline = false;
  #textBefore = "";
  #offered = new Set<string>();
  /** Texts in failed requests since the last check. */
  readonly #refused = new Set<string>();

  constructor(app: App, person: string | undefined, seed: number) {
    this.#app = app;
    this.#person = person;
    this.#chance = new Chance(seed);
    this.#ledger = new Ledger(app);
  }

  async start(): Promise<void> {
    const { page } = this.#app;
    await page.addInitScript((longest) => {
      const wait = window.setTimeout;
      const hurried = (run: TimerHandler, time = 0, ...rest: unknown[]) =>
        wait(run, time > 15_000 ? longest : time, ...rest);
      window.setTimeout = hurried as typeof window.setTimeout;
    }, longestWait);
    page.context().on("page", (other) => void other.close());
    page.on("filechooser", (chooser) => void chooser.setFiles("docs/screens.png").catch(() => undefined));
    for (const words of leaving) this.#pressed.set(words, 6);
    // From now on the service finds the person by this name, whatever the walk saves in the profile.
    if (this.#person) this.#app.service.as(this.#person);
    await (this.#person ? this.#app.signIn(this.#person) : this.#app.open());
    await this.#recover();
  }

  async walk(steps: number): Promise<void> {
    for (let step = 1; step <= steps; step++) {
      if (step % 12 === 1) await this.#turnWeather();
      await this.#act();
      await this.#app.page.waitForTimeout(this.#chance.next() * 250);
      await this.#check();
      if (step % 12 === 0) await this.#recover();
    }
    await this.#recover();
    for (const double of this.#ledger.doubles()) await this.#find(double);
  }

  async #turnWeather() {
    const { service } = this.#app;
    const weather = this.#chance.among([
      [2, "good"],
      [5, "bad"],
      [2, "deaf"],
      [1, "offline"],
    ] as const);
    this.trail.push(`— the line is ${weather} —`);
    if (weather === "offline") await this.#app.goOffline();
    this.#isOffline = weather === "offline";
    if (weather !== "bad" && weather !== "deaf") return;
    service.disturb(({ method, path, body, headers }) => {
      // Web pages have a long timeout and a back button, and nobody can request their fonts again; the app itself is
      // installed on the phone.
      if (/iframe|document|font/.test(headers["sec-fetch-dest"] ?? "")) return undefined;
      const isLost = weather === "deaf" && method !== "GET";
      const given = isLost ? answerLost(this.#chance) : fate(this.#chance, method);
      const hasFailed = method !== "GET" && given && Object.keys(given).some((key) => key !== "delay");
      const sent = hasFailed ? JSON.stringify(body ?? "") : "";
      for (const words of this.#ledger.written) if (sent.includes(words)) this.#refused.add(words);
      if (given && !path.startsWith("images"))
        this.trail.push(`  ${method} ${path}: ${JSON.stringify(given)}`);
      return given;
    });
    if (this.#chance.next() < 0.3) service.dropConnections();
    if (this.#chance.next() < 0.2) service.loseEvents("shout");
    if (this.#chance.next() < 0.1) service.refuseJoins();
  }

  async #act() {
    const { page } = this.#app;
    const sight = await look(page);
    const { controls, text } = sight;
    const presses = controls.filter(({ kind }) => kind === "press");
    const press = this.#chooseAmong(presses);
    // The service finds people by first name, so it must stay unchanged.
    const isName = ({ name }: Control) => /first name|enw cyntaf/i.test(name);
    const write = this.#chooseAmong(
      controls.filter((control) => control.kind === "write" && !isName(control)),
    );
    // A button that has appeared since the text was entered probably sends it. The fallback is the last button.
    const sending = presses.find(({ name }) => !this.#offered.has(name)) ?? presses.at(-1);
    const hasWritten = this.trail.at(-1)?.startsWith("write");
    this.#offered = new Set(controls.map(({ name }) => name));
    const again = controls.find(({ name }) => name === this.#lastPress?.name);
    const isInMenu = controls.some(({ name }) => menus.includes(name));
    this.#textBefore = text;
    const act = this.#chance.among<() => Promise<unknown>>([
      [press ? 50 : 0, () => this.#press(press)],
      [sending && hasWritten ? 60 : 0, () => this.#press(sending)],
      [write ? 25 : 0, () => this.#write(write, sight)],
      [write ? 15 : 0, () => this.#send()],
      [4, () => this.#wait(sight)],
      [again ? 8 : 0, () => this.#press(again)],
      [6, () => this.#scroll()],
      [3, () => this.#stepBack()],
      [isInMenu ? 15 : 0, () => this.#sitDown()],
      [hasWritten ? 20 : 4, () => this.#beInterrupted()],
      [hasWritten ? 8 : 2, () => this.#startAgain()],
    ]);
    await act();
  }

  /** Prefers controls that were pressed less often. */
  #chooseAmong(controls: Control[]): Control | undefined {
    if (controls.length === 0) return undefined;
    const temptation = ({ name }: Control) =>
      (inviting.test(name) ? 4 : 1) / (1 + (this.#pressed.get(name) ?? 0)) ** 2;
    return this.#chance.among(controls.map((control) => [temptation(control), control] as const));
  }

  async #press(control: Control | undefined) {
    if (!control) return;
    const { name, x, y } = control;
    this.#pressed.set(name, (this.#pressed.get(name) ?? 0) + 1);
    this.#lastPress = control;
    this.trail.push(`press "${name}"`);
    if (leaving.includes(name)) this.#ledger.forget();
    if (discarding.test(name)) this.#ledger.forget((await look(this.#app.page)).text);
    await this.#app.page.mouse.click(x, y);
  }

  /** Waits for late responses, which must not change what was typed. */
  async #wait(before: Sight) {
    this.trail.push("wait");
    await this.#app.page.waitForTimeout(2500);
    await this.#expectStill(before);
  }

  async #expectStill(before: Sight) {
    const { text, fields } = await look(this.#app.page);
    // An earlier press may have opened another page.
    if (fields.length !== before.fields.length) return;
    const gone = this.#ledger.written.filter((words) => before.text.includes(words) && !text.includes(words));
    for (const words of gone) await this.#find(`a text has gone: ${words}`);
  }

  async #write(field: Control | undefined, before?: Sight) {
    if (!field) return;
    const { page } = this.#app;
    this.#pressed.set(field.name, (this.#pressed.get(field.name) ?? 0) + 1);
    await page.mouse.click(field.x, field.y);
    const isAddress = /e-?mail|e-?bost/i.test(field.name);
    const key = isAddress
      ? `${this.#person ?? "mia"}@example.org`
      : keys.find(([names]) => names.test(field.name))?.[1];
    if (key && this.#chance.next() < 0.7) {
      this.trail.push(`write "${key}" into "${field.name}"`);
      this.#ledger.forget((await look(page)).fields.join());
      await page.keyboard.press("Control+A");
      return page.keyboard.insertText(key);
    }
    const digits = Math.floor(this.#chance.next() * 1e6);
    const words = /numeric|decimal|tel/.test(field.keyboard)
      ? `${digits}`
      : `typed${this.#ledger.written.length}x${digits}`;
    const rest =
      field.keyboard === "email"
        ? "@example.org"
        : this.#chance.among([
            [3, ""],
            [1, " <b>&'\"%"],
            [1, " 👩‍👧 ŵ"],
          ] as const);
    const mayGetLost = search.test(field.name) || (await page.getByLabel(account).count()) > 0;
    this.#ledger.add(words, { mayGetLost });
    this.trail.push(`write "${words}${rest}" into "${field.name}"`);
    // The click may have set the cursor in the middle of the text.
    await page.keyboard.press("Control+End");
    await page.keyboard.insertText(words + rest);
    if (before) await this.#expectStill(before);
  }

  /** Fills in all fields and submits them with the last button or the header's. */
  async #send() {
    const fields = (await look(this.#app.page)).controls.filter(({ kind }) => kind === "write");
    for (const field of fields.slice(0, 6)) await this.#write(field);
    await this.#scroll();
    await this.#app.page.waitForTimeout(300);
    const { controls, text } = await look(this.#app.page);
    this.#textBefore = text;
    const header = controls.filter(({ kind, y }) => kind === "press" && y < 56);
    const isInHeader = this.#chance.next() < 0.3;
    await this.#press(isInHeader ? header.at(-1) : controls.findLast(({ kind }) => kind === "press"));
  }

  async #sitDown() {
    if (!this.#person) return;
    const [route, params] = await desk(this.#app, this.#person, this.#chance);
    this.trail.push(`go to ${route}`);
    await openRoute(this.#app.page, route, params);
  }

  async #beInterrupted() {
    const [name, happens] = interruption(this.#app, this.#person, this.#chance);
    this.trail.push(`— ${name} —`);
    await happens();
  }

  /** With the phone's own button. */
  async #stepBack() {
    this.trail.push("step back");
    await stepBack(this.#app.page);
  }

  async #scroll() {
    this.trail.push("scroll");
    await this.#app.page.mouse.move(195, 500);
    await this.#app.page.mouse.wheel(
      0,
      this.#chance.among([
        [3, 500],
        [1, -600],
      ] as const),
    );
  }

  async #startAgain() {
    this.trail.push("start again");
    this.#hasBegunOffline = this.#isOffline;
    await this.#app.open();
  }

  async #check() {
    const sight = await this.#sightThat(({ isBlank }) => !isBlank, 4000);
    if (sight.isBlank) await this.#find("a white page");
    const isOpen = ({ controls }: Sight) => controls.some(({ kind }) => kind === "press");
    if (!isOpen(await this.#sightThat(isOpen, 20_000))) await this.#find("shut in");
    this.#app.complaints
      .splice(0)
      .forEach((complaint) => void this.#find(`complaint: ${complaint.slice(0, 600)}`));
    for (const words of [en, cy].flatMap(({ BROKEN }) => Object.values(BROKEN))) {
      if (sight.text.includes(words)) await this.#find(`broken: ${words}`);
    }
    for (const complaint of await this.#ledger.complaints(sight)) await this.#find(complaint);
    await this.#readThrough();
    for (const words of this.#refused) {
      const { text } = await this.#sightThat((seen) => seen.text.includes(words), 1500);
      // Unsent texts must stay on the phone, wherever the user goes.
      const kept = await this.#app.page.evaluate(() => JSON.stringify(localStorage));
      // Browsers repeat a request by themselves if a reused connection breaks.
      const hasArrived = this.#ledger.records().includes(words);
      if (!hasArrived && !text.includes(words) && !kept.includes(words))
        await this.#find(`a text is lost: ${words}`);
      if (kept.includes(words)) continue;
      const told = await this.#sightThat((seen) => seen.text !== this.#textBefore, longestWait + 2000);
      if (told.text === this.#textBefore) await this.#find(`nothing tells that it failed: ${words}`);
    }
    this.#refused.clear();
  }

  /** Checks for mixed languages and for texts that overlap or are cut off. */
  async #readThrough() {
    const flaws = async () => {
      const mixed = mixedLanguages((await look(this.#app.page)).text, this.#ledger.records());
      return [
        mixed.length > 0 ? `both languages: ${mixed.join(", ")}` : "",
        ...(await clashes(this.#app.page)),
      ];
    };
    const found = (await flaws()).filter(Boolean);
    if (found.length === 0) return;
    // Waits for transitions, in which screens overlap, and for toasts, which keep their language: up to nine seconds.
    await this.#app.page.waitForTimeout(9000);
    const still = await flaws();
    for (const flaw of found) if (still.includes(flaw)) await this.#find(flaw);
  }

  /** With a good connection, loading must end and something must be pressable. */
  async #recover() {
    const { service } = this.#app;
    service.disturb();
    service.loseEvents();
    service.refuseJoins(false);
    if (this.#isOffline) await this.#app.goOnline();
    this.#isOffline = false;
    // Chromium never opens a WebSocket for a page that was loaded offline.
    if (this.#hasBegunOffline) await this.#app.reload();
    this.#hasBegunOffline = false;
    this.trail.push("— the line is good again —");
    const sight = await this.#sightThat((seen) => !seen.isBusy && seen.controls.length > 0, 15_000);
    if (sight.isBusy) await this.#find("an endless spinner");
    else if (sight.controls.length === 0) await this.#find("no way out");
    await this.#check();
    await this.#lookForUnsent();
    await this.#tryAgain();
    await this.#goHome();
    await this.#signInAgain();
  }

  /** From every screen a few presses must lead to the menu or to the sign-in screen. */
  async #goHome() {
    if (this.#chance.next() < 0.5) return;
    for (let press = 0; press < 10; press++) {
      const { controls } = await look(this.#app.page);
      const names = controls.map(({ name }) => name);
      if (names.some((name) => homes.includes(name))) return;
      // Introductions and farewells continue with their last button.
      const way =
        controls.find(({ name }) => closing.some((word) => name.startsWith(word))) ??
        (this.#chance.next() < 0.5 ? undefined : controls.findLast(({ kind }) => kind === "press"));
      // The hardware back button closes screens without a visible close button.
      if (way) await this.#press(way);
      else await this.#app.page.keyboard.press("Escape").then(() => this.#stepBack());
      await this.#app.page.waitForTimeout(500);
    }
    await this.#find("no way home");
  }

  /** Presses all retry buttons, as each part of a screen can fail separately. */
  async #tryAgain() {
    const retry = ({ controls }: Sight) =>
      controls.find(({ name }) => name.endsWith(en.RETRY) || name.endsWith(cy.RETRY));
    let sight = await look(this.#app.page);
    for (let press = 0; press < 5 && retry(sight); press++) {
      await this.#press(retry(sight));
      sight = await this.#sightThat((seen) => !seen.isBusy && !retry(seen), 5000);
    }
    if (retry(sight)) await this.#find("no second try helps");
  }

  async #signInAgain() {
    if (!this.#person || (await this.#isSignedIn())) return;
    this.trail.push("sign in");
    await this.#app.receive(this.#app.service.signInLink(this.#person));
    for (let look = 0; look < 50 && !(await this.#isSignedIn()); look++)
      await this.#app.page.waitForTimeout(200);
    if (!(await this.#isSignedIn())) await this.#find("no way in");
  }

  #isSignedIn = () =>
    this.#app.page.evaluate(() =>
      Object.keys(localStorage).some((key) => key.startsWith("secret:LOGGED_IN")),
    );

  async #sightThat(isGood: (sight: Sight) => boolean, patience: number): Promise<Sight> {
    const end = Date.now() + patience;
    for (;;) {
      const isLate = Date.now() > end;
      // There may be no page while the app starts.
      const sight = await look(this.#app.page).catch((reason) =>
        isLate ? Promise.reject(reason) : undefined,
      );
      if (sight && (isLate || isGood(sight))) return sight;
      await this.#app.page.waitForTimeout(100);
    }
  }

  /** Anything displayed as saved must be on the server. */
  async #lookForUnsent() {
    const unsent = ({ text, fields }: Sight) => {
      const known = [this.#ledger.records(), ...fields].join();
      return this.#ledger.written.filter((words) => text.includes(words) && !known.includes(words));
    };
    const sight = await this.#sightThat((seen) => unsent(seen).length === 0, 15_000);
    // Messages are marked as waiting, so they don't count.
    const waiting = await this.#app.page.evaluate(() => JSON.stringify(localStorage));
    for (const words of unsent(sight))
      if (!waiting.includes(words)) await this.#find(`it only looks saved: ${words}`);
  }

  async #find(what: string) {
    if (this.findings.some((known) => known.startsWith(what))) return;
    const place = `test-results/walk/${this.#person}-${Date.now()}`;
    const finding = `${what} (${place}.png)\n${this.trail.slice(-25).join("\n")}`;
    this.findings.push(finding);
    await this.#app.page.screenshot({ path: `${place}.png` }).catch(() => undefined);
    // Playwright doesn't report findings when the test times out.
    await writeFile(`${place}.txt`, finding);
  }
}
