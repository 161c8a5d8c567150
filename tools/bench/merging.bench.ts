/*
 * Times `mergedPage` directly in the test process, without a browser or service. Each of the 200
 * runs creates its messages before the clock starts and checks the result after it has stopped.
 */
import { expect, test } from "@playwright/test";
import { mergedPage } from "../../src/messaging/messages/merge";
import type { ChatMessage } from "../../src/messaging/records";
import { figure, median } from "./figure.ts";

const messageWith = (id: number): ChatMessage => ({
  id,
  body: `Message ${id}: we could meet on Thursday after school`,
  user_id: id % 2,
  inserted_at: "2025-01-05T10:00:00Z",
  date: "2025-01-05",
  channel_id: 1,
  state: "pending",
});

/** Messages with the newest first */
const history = (newest: number, count: number) =>
  Array.from({ length: count }, (_, index) => messageWith(newest - index));

test("a page of history for a long conversation", () => {
  const times = Array.from({ length: 200 }, () => {
    // The known ids run from 5,015 down to 16 and the page's from 15 to 1. They adjoin without
    // overlapping, hence 5,015 messages in the result.
    const [known, page] = [history(5_015, 5_000), history(15, 15)];
    const start = performance.now();
    const merged = mergedPage(known, page, "older");
    const time = performance.now() - start;
    expect(merged).toHaveLength(5_015);
    return time;
  });
  figure({ name: "Merging a page into 5,000 messages", value: median(times), unit: "ms", atMost: 2 });
});
