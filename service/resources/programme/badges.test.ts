/*
 * Checks through a running service that badges depend on the messages in a mentoring conversation,
 * that the mentor's reply counts and that other channels don't.
 */
import { expect, test } from "vitest";
import { startService } from "../../index.ts";

test("mentees earn badges by writing to their mentor, from their first text on", async () => {
  const service = await startService();
  const badges = (person: string) => {
    const { id } = service.records.projectUsers.first({ user_id: service.as(person).user.id }) ?? {};
    return service.records.projectUserBadges.where({ project_user_id: id }).map(({ badge_id }) => badge_id);
  };
  const [sam, max, mia] = [service.as("Sam"), service.as("Max"), service.as("Mia")];
  sam.write("Sam and Max", "Hello!");
  sam.write("Support", "Hello!");
  expect(badges("Sam")).toEqual([1]);
  max.write("Sam and Max", "Hello Sam!");
  // Sam's second text follows Max's reply and earns badge 3. The third, fifth and tenth earn 4, 5
  // and 7.
  for (let text = 2; text <= 10; text++) sam.write("Sam and Max", `${text}`);
  expect(badges("Sam")).toEqual([1, 3, 4, 5, 7]);
  mia.write("Mia and Max", "One of many");
  expect(badges("Mia")).toEqual([1, 2, 3, 4]);
  await service.close();
});
