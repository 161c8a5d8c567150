import { firstTitle } from "../core/http";
import { showToast } from "../core/messages";
import type { Thunk } from "../core/state";
import { deviceStorage } from "../core/storage";
import { Strings } from "../core/texts";
import { systemAlert } from "../platform/systemAlert";
import { acceptScheduleCall } from "./appointments";

/** What a link to a conversation may say about the appointment there. */
export interface LinkedAnswer {
  answer: "accept" | "decline";
  appointmentId: string;
}

/** Reads "42?call=7&state=accept", also as mails write it: "42?call=3D7&state=3Daccept". */
export function readAnswer(link: string): LinkedAnswer | undefined {
  const answer = (["accept", "decline"] as const).find((word) => link.includes(word));
  const [, appointmentId] = /=(?:3D)?(\d+)/.exec(link) ?? [];
  return answer && appointmentId ? { answer, appointmentId } : undefined;
}

const handled = "abc";

/** The link that led to the chat is waiting on the device until its answer has been given. */
export const appointmentLink = {
  async read(): Promise<LinkedAnswer | undefined> {
    const link = await deviceStorage.read("schedule_meet_id");
    return link ? readAnswer(link) : undefined;
  },
  done: () => deviceStorage.write("schedule_meet_id", handled),
  /** Says how it went; a refused answer can be given again with the next visit. */
  accept:
    ({ appointmentId }: LinkedAnswer): Thunk<Promise<void>> =>
    async (dispatch) => {
      try {
        await dispatch(acceptScheduleCall(appointmentId));
      } catch (reason) {
        const title = firstTitle(reason);
        if (title) showToast(title);
        return;
      }
      await appointmentLink.done();
      systemAlert(Strings.SCHEDULE_SCREEN.ACCEPTED_SCHEDULED);
    },
};
