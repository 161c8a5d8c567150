import { chapters, DEMONSTRATION_PASSWORD, startService } from "./index.ts";

const emailOf = (name: string) => `${name.split(" ")[0]?.toLowerCase()}@example.org`;

/** Starts the service for people to sign in to, and says who they can be. Printing is the caller's business. */
export async function start(options?: Parameters<typeof startService>[0]) {
  const service = await startService(options);
  return {
    service,
    password: DEMONSTRATION_PASSWORD,
    chapters: Object.entries(chapters).map(([title, people]) => ({
      title,
      people: Object.entries(people).map(([name, { shows }]) => ({ email: emailOf(name), shows })),
    })),
  };
}
