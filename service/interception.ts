import type { HttpBindings } from "@hono/node-server";
import type { Context, MiddlewareHandler } from "hono";

/** What happens to a request instead of its normal response. */
export type Interception = {
  status?: number;
  body?: unknown;
  /** In milliseconds. On its own it delays the normal response. */
  delay?: number;
  /** The request hangs until the client times out. */
  noReply?: boolean;
  /** The connection is closed without a response. */
  cut?: boolean;
  /** The response is invalid JSON. */
  malformed?: boolean;
  /** The request is processed, but its response is lost or replaced. */
  takesEffect?: boolean;
};

export type LoggedRequest = {
  method: string;
  /**
   * Without leading and trailing slashes: "v2/projects" for the API, "files/tavora-assets/upload" for everything else.
   */
  path: string;
  query: Record<string, string>;
  headers: Record<string, string>;
  body: unknown;
};

/** Decides about requests without an override of their own. */
export type Disturbance = (request: LoggedRequest) => Interception | undefined;

type Expected = { method: string; path: string; interception: Interception };

/** Logs all requests and applies the overrides of tests. */
export class Gate {
  readonly requests: LoggedRequest[] = [];
  disturbance: Disturbance | undefined;
  #expected: Expected[] = [];

  /** `path` also matches everything below it: "users" matches "users/12". */
  expect(method: string, path: string, interception: Interception): void {
    this.#expected.push({ method, path, interception });
  }

  clear(): void {
    this.requests.length = 0;
    this.#expected = [];
    this.disturbance = undefined;
  }

  readonly middleware: MiddlewareHandler = async (context, next) => {
    const { method } = context.req;
    const path = context.req.path.replace(/^\/(api\/)?/, "");
    const isJson = context.req.header("content-type")?.includes("json");
    const request = {
      method,
      path,
      query: Object.fromEntries(new URL(context.req.url).searchParams),
      headers: context.req.header(),
      body: isJson ? await context.req.json().catch(() => undefined) : undefined,
    };
    this.requests.push(request);

    const expected = this.#expected.find((each) => each.method === method && isWithin(path, each.path));
    this.#expected = this.#expected.filter((each) => each !== expected);
    const { delay, takesEffect, ...fate } = expected?.interception ?? this.disturbance?.(request) ?? {};
    if (delay) await new Promise((resolve) => setTimeout(resolve, delay));
    const replaced = Object.keys(fate).length > 0;
    if (takesEffect || !replaced) await next();
    if (!replaced) return;
    context.res = undefined;
    context.res = await answer(context, fate);
  };
}

const isWithin = (path: string, wanted: string) => path === wanted || path.startsWith(`${wanted}/`);

async function answer(
  context: Context,
  { status = 200, body, noReply, cut, malformed }: Interception,
): Promise<Response> {
  if (cut) (context.env as HttpBindings).incoming.socket.destroy();
  if (noReply || cut) return new Promise(() => {});
  const headers = { "content-type": "application/vnd.api+json", "access-control-allow-origin": "*" };
  if (malformed) return new Response("<html>Bad gateway</html>", { status, headers });
  return new Response(body === undefined ? null : JSON.stringify(body), { status, headers });
}
