import type { Context } from "hono";
import type { Project, ProjectUser, Session, User } from "../records.ts";
import type { Stage } from "../stage.ts";
import { refuse } from "./refusal.ts";

type Body = { data?: { attributes?: Record<string, unknown> } };

/** What a resource gets to answer: the request, read once, and everything the service knows. */
export class ApiRequest {
  readonly stage: Stage;
  readonly query: URLSearchParams;
  readonly attributes: Record<string, unknown>;
  /** Phones, emulators and browsers reach the service under different names: build addresses from this one. */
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

  /** The one that the phone shows. Browsers name others of their own when the app names none. */
  get language(): User["language"] {
    const named = { en: "en", cy: "dy" } as const;
    return named[this.#context.req.header("accept-language") as keyof typeof named] ?? this.user.language;
  }

  /** The part of the path that the route names, `:id` in "topics/:id". */
  param(name = "id"): string {
    return this.#context.req.param(name) ?? "";
  }

  /** A filter's value: undefined when it is not asked for, "" when it has no value. */
  filter(name: string): string | undefined {
    return this.query.get(`filter[${name}]`) ?? undefined;
  }

  get user(): User {
    const user = this.records.users.find(this.session?.user_id);
    return user ?? refuse(401, "Unauthorized");
  }

  /** Their membership in the current project: the one named by the request, else the one last opened. */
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

  /** Those of the named attributes that were sent: writes are partial, and others must not slip through. */
  changes<R>(...names: (keyof R & string)[]): Partial<R> {
    const sent = names.filter((name) => this.attributes[name] !== undefined);
    return Object.fromEntries(sent.map((name) => [name, this.attributes[name]])) as Partial<R>;
  }
}

function sessionOf({ records }: Stage, authorization = ""): Session | undefined {
  const token = /token="?([^"]+)"?/i.exec(authorization)?.[1];
  // After a sign-in by link the app knows only the session's id.
  return token ? (records.sessions.first({ token }) ?? records.sessions.find(token)) : undefined;
}
