/*
 * Signs a person in through the service's sessions endpoint, without the form, and lays out the
 * reply as storage entries. Nothing is written to a browser here; the caller gets the map.
 */
import { DEMONSTRATION_PASSWORD } from "../../service/index.ts";
import { inPieces } from "../../src/platform/storage/inPieces";

/** The browser's stored data after signing in: `mia` for `mia@example.org`. */
export async function signedInStorage(serviceUrl: string, firstName: string): Promise<Map<string, string>> {
  const attributes = {
    email_or_phone_number: `${firstName}@example.org`,
    password: DEMONSTRATION_PASSWORD,
  };
  const reply = await fetch(`${serviceUrl}/api/sessions`, {
    method: "POST",
    headers: { "content-type": "application/vnd.api+json" },
    body: JSON.stringify({ data: { type: "sessions", attributes } }),
  });
  if (!reply.ok) throw new Error(`${firstName} could not sign in: ${await reply.text()}`);
  const session = await reply.text();

  const storage = new Map([["INSTALLED", "yes"]]);
  // Secrets pass through `inPieces` into the same map, with "secret:" before each key, so they sit
  // beside the plain entries.
  const secrets = inPieces({
    get: async (key) => storage.get(`secret:${key}`) ?? null,
    set: async (key, value) => void storage.set(`secret:${key}`, value),
    remove: async (key) => void storage.delete(`secret:${key}`),
  });
  await secrets.set("USER_DATA", session);
  await secrets.set("LOGGED_IN", "true");
  const project = JSON.parse(session).included?.[0]?.attributes?.last_accessed_project_id;
  // Without a last project the key stays absent; an id of 7 is stored as "7".
  if (project) storage.set("LAST_ACCESSED_PROJECT_ID", String(project));
  return storage;
}
