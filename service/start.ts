import { DEMONSTRATION_PASSWORD, people, startService } from "./index.ts";

/** Starts the service for people to sign in to, and says who they can be. Printing is the caller's business. */
export async function start(options?: Parameters<typeof startService>[0]) {
  const service = await startService(options);
  return {
    service,
    password: DEMONSTRATION_PASSWORD,
    people: Object.entries(people).map(([name, { shows }]) => ({
      name,
      email: `${name.split(" ")[0]?.toLowerCase()}@example.org`,
      shows,
    })),
  };
}
