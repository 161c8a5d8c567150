/*
 * Saves from a service that withholds its reply, and expects the download to be given up.
 */
import { afterEach, expect, test, vi } from "vitest";
import { startService } from "../../../service";
import { files } from "./files";

afterEach(() => void vi.useRealTimers());

test("a download that gets no answer ends", async () => {
  const service = await startService();
  service.next("GET", "images", { noReply: true });
  vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"] });
  const download = files.save("cv.pdf", { address: `${service.url}/images/cv.pdf` });
  // Attached before the clock moves, so that the rejection already has a handler when it comes.
  const end = expect(download).rejects.toThrow("abort");
  await vi.advanceTimersByTimeAsync(60_000);
  await end;
  vi.useRealTimers();
  await service.close();
});
