/*
 * Damages stored messages at random and runs them through the functions that prepare a message for
 * drawing, to show that none of them throws. Each damaged record first passes `cleaned` and
 * `messageFrom`, as only what these let through has to be drawable. Results aren't checked here,
 * just the absence of exceptions.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { startService } from "../../../../service/index.ts";
import { formatChannelDate } from "../../../core/formatting";
import { cleaned } from "../../../core/incoming";
import { damaged, dice } from "../../../testing/chance";
import { type ChatMessage, messageFrom } from "../../records";
import { dayLabel } from "../list/days";
import { attachmentOf } from "./attachments";
import { messageKind } from "./kinds";
import { linesOf } from "./lines";
import { moderationOutcome } from "./moderation";
import { placeInRun } from "./runs";
import type { Viewpoint } from "./viewpoint";

// Each damaged field logs a warning.
beforeEach(() => void vi.spyOn(console, "warn").mockImplementation(() => undefined));

test("no damaged message keeps the others from being drawn", async () => {
  const service = await startService();
  const written = service.records.messages.all.slice(0, 300);
  await service.close();
  // The fixed seed is there to repeat the same damage, so that a failure can be reproduced.
  const throwDice = dice(11);
  // Three channel types times two roles give six viewpoints. The viewer is the author of the first
  // message, so that both own and other people's messages can occur.
  const viewpoints: Viewpoint[] = (["mentoring", "group", "support"] as const).flatMap((channelType) =>
    ["mentee", "mentor"].map((viewerRole) => ({
      viewerId: String(written[0]?.user_id),
      viewerRole: viewerRole as Viewpoint["viewerRole"],
      channelType,
      moderation: "default",
      hasBadges: true,
    })),
  );
  const faults: string[] = [];
  for (let run = 0; run < 800; run++) {
    const { payload } = cleaned({ payload: damaged(written[run % written.length], throwDice) });
    const message = messageFrom((payload ?? {}) as Partial<ChatMessage>, 4);
    // A message that `messageFrom` rejects never reaches the list, so it counts as handled.
    if (!message) continue;
    const others = written
      .slice(0, 2)
      .flatMap((other) => messageFrom({ ...other } as Partial<ChatMessage>, 4) ?? []);
    // The damaged message goes between two intact ones. Its neighbours are placed as well, because
    // their place in a run can depend on it.
    const list = [...others.slice(0, 1), message, ...others.slice(1)];
    try {
      for (const viewpoint of viewpoints) {
        for (const index of list.keys()) placeInRun(list, index, viewpoint);
        messageKind(message, viewpoint);
        moderationOutcome(message, viewpoint);
        linesOf(message, viewpoint, run % 2 === 0);
      }
      attachmentOf(message);
      dayLabel(message.date, "2026-12-25");
      formatChannelDate(message.inserted_at);
    } catch (fault) {
      // Faults are collected instead of thrown, so one run reports all of them with the start of
      // the payload.
      faults.push(`${fault} ${JSON.stringify(payload).slice(0, 500)}`);
    }
  }
  expect(faults).toEqual([]);
});
