import type { Context } from "hono";
import type { Project, ProjectUser, Session, User } from "../records.ts";
import type { Stage } from "../stage.ts";
import { refuse } from "./refusal.ts";

type Body = { data?: { attributes?: Record<string, unknown> } };

/** Passed to request handlers: the parsed request, with access to all records. */
export class ApiRequest {
  readonly stage: Stage;
  readonly query: URLSearchParams;
  readonly attributes: Record<string, unknown>;
  /**
   * The host that the client has used. Phones, emulators and browsers reach the service under different names, so URLs
   * in responses must start with this one.
   */
  readonly origin: string;
  readonly session: Session | undefined;
  #context: Context;

  constructor(stage: Stage, context: Context, body: Body | undefined) {
    const address = new URL(context.req.url);
    this.stage = stage;
    this.#context = context;
    this.query = address.searchParams;
    this.origin = address.origin;
    this.attributes = body?.data?.attributes ?? {};
    this.session = sessionOf(stage, context.req.header("authorization"));
  }

  get records() {
    return this.stage.records;
  }

  /** The app's language. Browsers send their own languages if the app sets none. */
  get language(): User["language"] {
    const named = { en: "en", cy: "dy" } as const;
    return named[this.#context.req.header("accept-language") as keyof typeof named] ?? this.user.language;
  }

  /** A path parameter: `:id` in "topics/:id". */
  param(name = "id"): string {
    return this.#context.req.param(name) ?? "";
  }

  /** A filter's value: undefined if the filter is missing, "" if it has no value. */
  filter(name: string): string | undefined {
    return this.query.get(`filter[${name}]`) ?? undefined;
  }

  get user(): User {
    const user = this.records.users.find(this.session?.user_id);
    return user ?? refuse(401, "Unauthorized");
  }

  /** The user's membership in the current project: the one in the request, or else the one last opened. */
  get membership(): ProjectUser | undefined {
    const own = this.records.projectUsers.where({ user_id: this.user.id, is_authorized: true });
    const wanted = this.#context.req.header("project-id") || this.user.last_accessed_project_id;
    return own.find(({ project_id }) => String(project_id) === String(wanted)) ?? own[0];
  }

  get projectUser(): ProjectUser {
    return this.membership ?? refuse(403, "Forbidden");
  }

  get project(): Project {
    return this.records.projects.get(this.projectUser.project_id);
  }

  text(name: string): string {
    const value = this.attributes[name];
    return value == null ? "" : String(value);
  }

  number(name: string): number {
    return Number(this.attributes[name]);
  }

  /**
   * The listed attributes that were sent. An allow-list: updates are partial, and no other attribute may be changed.
   */
  changes<R>(...names: (keyof R & string)[]): Partial<R> {
    const sent = names.filter((name) => this.attributes[name] !== undefined);
    return Object.fromEntries(sent.map((name) => [name, this.attributes[name]])) as Partial<R>;
  }
}

function sessionOf({ records }: Stage, authorization = ""): Session | undefined {
  const token = /token="?([^"]+)"?/i.exec(authorization)?.[1];
  // After a sign-in by link the app only knows the session's id.
  return token ? (records.sessions.first({ token }) ?? records.sessions.find(token)) : undefined;
}
