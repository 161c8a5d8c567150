// Remote procedure calls in lines of JSON, between a phone and its engine. Both ends use this.

type Procedures<Side> = { [name in keyof Side]: (...given: never[]) => unknown };
type Given<Procedure> = Procedure extends (...given: infer Arguments) => unknown ? Arguments : never;
type Result<Procedure> = Procedure extends (...given: never[]) => infer Value ? Awaited<Value> : never;

type Message =
  { call: string; given: never[]; id?: number } | { reply: number; value?: unknown; error?: string };

export const described = (error: unknown) => (error as Error | null)?.stack ?? String(error);

export class Line<Other extends Procedures<Other>> {
  readonly #write: (line: string) => void;
  readonly #waiting = new Map<number, { resolve(value: unknown): void; reject(error: Error): void }>();
  #count = 0;
  #end?: Error;

  constructor(write: (line: string) => void) {
    this.#write = write;
  }

  /** Calls without waiting. A failure is an unhandled rejection at the other end. */
  tell<Name extends keyof Other>(call: Name, ...given: Given<Other[Name]>): void {
    this.#write(JSON.stringify({ call, given }));
  }

  ask<Name extends keyof Other>(call: Name, ...given: Given<Other[Name]>): Promise<Result<Other[Name]>> {
    return new Promise((resolve, reject) => {
      if (this.#end) throw this.#end;
      const id = ++this.#count;
      this.#waiting.set(id, { resolve, reject });
      this.#write(JSON.stringify({ call, given, id }));
    });
  }

  /** The other end has gone: all questions fail, also later ones. */
  breakOff(reason: Error): void {
    this.#end = reason;
    for (const { reject } of this.#waiting.values()) reject(reason);
  }

  /** Takes a line from the other end: a reply, or a call of one of the `own` procedures. */
  async receive<Own extends Procedures<Own>>(line: string, own: Own): Promise<void> {
    const message: Message = JSON.parse(line);
    if ("reply" in message) {
      const waiting = this.#waiting.get(message.reply);
      this.#waiting.delete(message.reply);
      return message.error ? waiting?.reject(new Error(message.error)) : waiting?.resolve(message.value);
    }
    const { call, given, id: reply } = message;
    try {
      const value = await own[call as keyof Own](...given);
      if (reply) this.#write(JSON.stringify({ reply, value }));
    } catch (error) {
      if (!reply) throw error;
      this.#write(JSON.stringify({ reply, error: described(error) }));
    }
  }
}
