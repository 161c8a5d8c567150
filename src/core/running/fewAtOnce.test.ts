/*
 * Runs twenty items through fewAtOnce and tracks those in progress; odd ones fail, yet all twenty
 * must still be started in order.
 */
import { expect, test } from "vitest";
import { fewAtOnce, pause } from ".";

test("many are asked for in their order and never all at once, and a failure holds up nobody", async () => {
  const [asked, underWay]: number[][] = [[], []];
  const places = Array.from({ length: 20 }, (_, place) => place);
  await fewAtOnce(places, async (place) => {
    asked?.push(place);
    underWay?.push(place);
    expect(underWay?.length).toBeLessThanOrEqual(3);
    // Gives up the turn, so that started items overlap.
    await pause(0);
    underWay?.splice(underWay.indexOf(place), 1);
    if (place % 2) throw new Error("Not this one");
  });
  expect(asked).toEqual(places);
});
