import { Hono } from "hono";
import type { Stage } from "../stage.ts";
import { MissingRow, type Row } from "../table.ts";
import type { Document, Resource } from "./documents.ts";
import { Refusal, refuse } from "./refusal.ts";
import { ApiRequest } from "./request.ts";

type Answer = Document | Response;
/** Keys are "METHOD path", relative to the base URL: "GET topics/:id". */
export type Routes = Record<string, (request: ApiRequest) => Answer | Promise<Answer>>;

const OPEN_TO_ALL =
  /^(POST (users|users_pii_details)|(GET|POST) sessions(\/.*)?|\w+ (password_resets|sso_tokens|project_codes|project_invitations|email_addresses|phone_numbers|app_releases|ethnicities)(\/.*)?)$/;

export function api(stage: Stage, families: Routes[]): Hono {
  const app = new Hono();
  for (const [route, answer] of families.flatMap((routes) => Object.entries(routes))) {
    const [method = "", path] = route.split(" ");
    app.on(method, `/${path}`, async (context) => {
      const body = method === "GET" ? undefined : await context.req.json().catch(() => undefined);
      if (/^P(UT|ATCH)/.test(method) && !body?.data) refuse(400, "The required parameter, data, is missing.");
      const request = new ApiRequest(stage, context, body);
      if (!OPEN_TO_ALL.test(route) && !request.session) refuse(401, "Unauthorized");
      const reply = await answer(request);
      return reply instanceof Response ? reply : context.json(reply);
    });
  }
  app.onError((error) => {
    if (error instanceof Refusal) return Response.json(error.body, { status: error.status });
    if (error instanceof MissingRow)
      return Response.json({ errors: [{ title: error.message, detail: error.message }] }, { status: 404 });
    console.error(error);
    return Response.json(
      { errors: [{ title: "Internal Server Error", detail: String(error) }] },
      { status: 500 },
    );
  });
  return app;
}

/** A list response: the requested page of rows, its included records, and the total count. */
export function paged<R extends Row>(
  { query }: ApiRequest,
  rows: readonly R[],
  toResource: (row: R) => Resource,
  included?: (page: readonly R[]) => Resource[],
): Document {
  const size = Number(query.get("page[size]")) || rows.length;
  const start = (Math.max(Number(query.get("page[number]")) || 1, 1) - 1) * size;
  const page = rows.slice(start, start + size);
  return {
    data: page.map(toResource),
    ...(included && { included: included(page) }),
    meta: { record_count: rows.length },
  };
}
