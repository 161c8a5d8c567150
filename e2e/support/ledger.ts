import type { Records } from "../../service/records.ts";
import { Table } from "../../service/table.ts";
import { cy } from "../../src/core/texts/cy";
import { en } from "../../src/core/texts/en";
import type { App } from "./app.ts";
import type { Sight } from "./sight.ts";

type Proof = (records: Records) => unknown;

/** Success messages of the app, each with the records that must have changed by then. */
const claimsIn = (texts: typeof en): [claim: string, proof: Proof][] => {
  const done = texts.TOAST_MESSAGES;
  return [
    [done.TOPIC_ADDED_SUCCESSFULLY, ({ topics }) => topics.all.length],
    [done.THREAD_ADDED_SUCCESSFULLY, ({ threads }) => threads.all.length],
    [done.POST_ADDED_SUCCESSFULLY, ({ posts }) => posts.all.length],
    [done.POST_DELETED_SUCCESSFULLY, ({ posts }) => posts.all],
    [done.THREAD_ARCHIVED_SUCCESSFULLY, ({ threads }) => threads.all],
    [done.THREAD_RESTORED_SUCCESSFULLY, ({ threads }) => threads.all],
    [
      done.NOTE_DELETED_SUCCESSFULLY,
      ({ goalNotes }) => goalNotes.all.filter((note) => note.deleted_at).length,
    ],
    [done.TRACKER_UPDATED_SUCCESSFULY, ({ projectUserGoals }) => projectUserGoals.all],
    [done.MENTEE_MATCHED_SUCCESSFULLY, ({ channelUsers }) => channelUsers.all.length],
    [
      done.MENTOR_CNAGE_REQUEST_CREATED_SUCCESSFULLY,
      ({ mentorChangeRequests }) => mentorChangeRequests.all.length,
    ],
    [texts.PROFILE_SCREEN.LEAVE_REQUEST_SENT, ({ mentorChangeRequests }) => mentorChangeRequests.all.length],
    [texts.VALIDATION_MESSAGES.QUESTION_SUBMIT_SUCCESS, ({ graduateQuestions }) => graduateQuestions.all],
    [texts.SCHEDULE_SCREEN.FEEDBACK_SUCCESS_MESSAGE, ({ callFeedbacks }) => callFeedbacks.all.length],
    [texts.GOALS_SCREEN.POP_UP.MESSAGE_SENT, ({ messages }) => messages.all.length],
    [
      texts.ASSIGNMENT_SCREEN.ASSIGNMENT_UPLOADED_SUCCESSFULLY_TOAST,
      ({ assignments }) => assignments.all.length,
    ],
  ];
};
// Some texts are the same in both languages.
const claims = new Map([en, cy as typeof en].flatMap(claimsIn));

/** Storage keys of drafts and unsent messages. */
const kept = /^(persist:root\/(written|offlineMessageToSend)\/|ASYNC_PRESERVED_MESSAGE_TEXT$)/;

/**
 * Tables in which duplicates are expected. The service offers no way to look up questions to experts: after a lost
 * answer, a second press sends one again.
 */
const copies = new Set(["userNotifications", "outboxEntries", "sessions", "graduateQuestions"]);

/** Tracks every text the user has typed: it must stay on the phone until the service has it, exactly once. */
export class Ledger {
  readonly written: string[] = [];
  readonly #app: App;
  /** Texts that must not get lost and that the service doesn't have yet. */
  readonly #open = new Set<string>();
  /** Texts that were found in the phone's storage at least once. */
  readonly #kept = new Set<string>();
  readonly #proofs = new Map<string, string>();
  #shown = "";

  constructor(app: App) {
    this.#app = app;
    for (const [claim, proof] of claims) this.#proofs.set(claim, this.#state(proof));
  }

  add(words: string, { mayGetLost }: { mayGetLost: boolean }): void {
    this.written.push(words);
    if (!mayGetLost) this.#open.add(words);
  }

  /** The user has discarded the texts that occur in this one, or all of them. */
  forget(text?: string): void {
    for (const words of this.#open) if (!text || text.includes(words)) this.#open.delete(words);
  }

  /** Lost texts, and success messages without a success. */
  async complaints({ text, fields }: Sight): Promise<string[]> {
    const lost = async () => {
      const [phone, records] = [await this.#onPhone(), this.records()];
      for (const words of this.#open) {
        if (records.includes(words)) this.#open.delete(words);
        else if (phone.includes(words)) this.#kept.add(words);
      }
      const isMissed = (words: string) => this.#kept.has(words) || fields.join().includes(words);
      return [...this.#open].filter((words) => !phone.includes(words) && isMissed(words));
    };
    // Saving is debounced.
    for (let look = 0; look < 10 && (await lost()).length > 0; look++)
      await this.#app.page.waitForTimeout(200);
    const missing = await lost();
    this.forget(missing.join());
    return [
      ...missing.map((words) => `neither the phone nor the service has a text: ${words}`),
      ...this.#untrue(text),
    ];
  }

  #untrue(text: string): string[] {
    const [before, now] = [this.#shown, text];
    this.#shown = text;
    return [...claims].flatMap(([claim, proof]) => {
      if (!now.includes(claim) || before.includes(claim)) return [];
      const [known, state] = [this.#proofs.get(claim), this.#state(proof)];
      this.#proofs.set(claim, state);
      return known === state ? [`it says so, and nothing has happened: ${claim}`] : [];
    });
  }

  doubles(): string[] {
    return this.#tables().flatMap(([name, rows]) =>
      this.written.flatMap((words) => {
        const found = copies.has(name) ? [] : rows.filter((row) => row.includes(words));
        return found.length > 1 ? [`doubled in ${name}: ${found.join("\n")}`] : [];
      }),
    );
  }

  /** All of the service's records as text. */
  records = (): string =>
    this.#tables()
      .flatMap(([, rows]) => rows)
      .join();

  #tables() {
    return Object.entries(this.#app.service.records).map(([name, table]) => {
      const rows = table instanceof Table ? table.all.map((row) => JSON.stringify(row)) : [];
      return [name, rows] as const;
    });
  }

  #state = (proof: Proof) => JSON.stringify(proof(this.#app.service.records));

  async #onPhone(): Promise<string> {
    const stored = await this.#app.page.evaluate(() => Object.entries(localStorage));
    return stored.flatMap(([key, value]) => (kept.test(key) ? [value] : [])).join();
  }
}
