import { type App, intendedFault } from "./support/app.ts";
import { openRoute } from "./support/everyRoute.ts";
import { expect, test } from "./support/test.ts";

/** Calls are only allowed at certain hours. The fake clock starts at noon and keeps running. */
const atNoon = ({ page }: App) => page.clock.install({ time: new Date().setHours(12, 0, 0, 0) });

async function openChat(app: App, person: string, name: RegExp) {
  await atNoon(app);
  await app.signIn(person);
  await app.press("menu");
  await app.press(name);
  await expect(app.page.getByRole("textbox")).toBeInViewport();
}

async function call(app: App) {
  await app.press("Video call");
  await app.press("Ok, got it!");
}

const heading = ({ page }: App, name: string) => page.getByRole("heading", { name, exact: true });
const ownPicture = ({ page }: App) => page.locator("video").last();

/** Records all media streams that the app gets, to check that camera and microphone are released. */
async function watchDevices({ page }: App) {
  await page.addInitScript(() => {
    const devices = navigator.mediaDevices;
    const ask = devices.getUserMedia.bind(devices);
    const given: MediaStreamTrack[] = [];
    Object.assign(window, { given });
    devices.getUserMedia = async (wanted) => {
      const stream = await ask(wanted);
      given.push(...stream.getTracks());
      return stream;
    };
  });
  return () =>
    page.evaluate(() =>
      (window as unknown as { given: MediaStreamTrack[] }).given.map(({ readyState }) => readyState),
    );
}

for (const language of ["en", "cy"] as const) {
  test.describe(language, () => {
    test.use({ language });

    test("two people call each other from the chat, and write meanwhile", async ({
      app: mia,
      secondWindow,
      service,
    }) => {
      // Two browsers with video take longer.
      test.slow();
      const { WAITING_FOR_PARTICIPANT, FEEDBACK_POINT1 } = mia.texts.CODE_OF_CONDUCT;
      const max = await secondWindow();
      await Promise.all([openChat(mia, "mia", /^Max/), openChat(max, "max", /^Mia/)]);
      await call(mia);
      await expect(heading(mia, WAITING_FOR_PARTICIPANT)).toBeVisible();
      await mia.expectAccessible();
      // While nobody else is there, a tap hides no controls, nor will they be gone later.
      await heading(mia, WAITING_FOR_PARTICIPANT).click();
      await call(max);
      for (const { page } of [mia, max]) {
        await expect(page.locator("video")).toHaveCount(2);
        // Both videos are playing.
        for (const video of await page.locator("video").all())
          await expect
            .poll(() => video.evaluate((each: HTMLVideoElement) => each.videoWidth))
            .toBeGreaterThan(0);
      }

      await max.press("Turn camera off");
      await expect(heading(mia, "Max")).toBeVisible();
      await max.press("Turn camera on");
      await expect(heading(mia, "Max")).toBeHidden();
      await max.press("Turn microphone off");
      await max.press("Turn microphone on");

      await mia.press("Minimize call to small window");
      await mia.page.getByRole("textbox").fill("Can you hear me?");
      await mia.press("Send message");
      await expect(max.page.getByText("Can you hear me?", { exact: true })).toBeAttached();
      await mia.press("Switch to full screen mode");

      await max.press("End call");
      await expect(heading(mia, mia.texts.CODE_OF_CONDUCT.PARTICIPANT_DISCONNECTED)).toBeVisible();
      await max.page
        .getByRole("textbox", { name: max.texts.CODE_OF_CONDUCT.FEEDBACK_POINT1 })
        .fill("We laughed a lot");
      await max.page.getByRole("radio").nth(3).click();
      service.next("POST", "video_call_feedbacks", {
        status: 503,
        body: { errors: [{ title: "Too busy" }] },
      });
      await max.press(max.texts.CODE_OF_CONDUCT.SUBMIT);
      await max.page.getByRole("dialog").filter({ hasText: "Too busy" }).getByRole("button").click();
      await max.press(max.texts.CODE_OF_CONDUCT.SUBMIT);
      await expect(max.page.getByText(max.texts.SCHEDULE_SCREEN.FEEDBACK_SUCCESS_MESSAGE)).toBeVisible();
      expect(service.records.callFeedbacks.all).toMatchObject([
        {
          ratings: 4,
          suggestions: "We laughed a lot",
          channel_id: service.as("mia").channel("Mia and Max").id,
        },
      ]);

      await mia.press("End call");
      await expect(mia.page.getByRole("textbox", { name: FEEDBACK_POINT1 })).toBeVisible();
      await mia.page
        .getByRole("dialog")
        .getByRole("button", { name: mia.texts.APP_NOTICES.SPOKEN.CLOSE })
        .click();
      // Another call can be started.
      await call(mia);
      await expect(heading(mia, WAITING_FOR_PARTICIPANT)).toBeVisible();
    });
  });
}

test("a double press on a call doesn't pass over the rules that come up under it", async ({ app: max }) => {
  const { page, texts } = max;
  await openChat(max, "max", /^Mia/);
  await page.clock.pauseAt(new Date().setHours(12, 30, 0, 0));
  await page.getByRole("button", { name: "Video call" }).press("Enter");
  const agree = page.getByRole("button", { name: texts.CODE_OF_CONDUCT.OK_GOT_IT });
  // Waits for the dialog in real time, as the app's clock is paused.
  await page.waitForTimeout(300);
  await agree.press("Enter");
  await page.clock.fastForward(500);
  await agree.click();
  await expect(agree).toBeHidden();
});

test("rules left open until the evening no longer begin a call", async ({ app: max }) => {
  const { page, texts } = max;
  const devices = await watchDevices(max);
  await openChat(max, "max", /^Mia/);
  await max.press("Video call");
  await expect(page.getByRole("button", { name: texts.CODE_OF_CONDUCT.OK_GOT_IT })).toBeVisible();
  await page.clock.fastForward("10:00:00");
  await max.press("Ok, got it!");
  await expect(page.getByText(texts.SCHEDULE_SCREEN.VIDEO_RESTRICT_MESSAGE)).toBeVisible();
  expect(await devices()).toEqual([]);
});

test("a badge that is earned during a call is celebrated when nothing is covered any more", async ({
  app: mia,
  service,
}) => {
  const { page, texts } = mia;
  await openChat(mia, "mia", /^Max/);
  await call(mia);
  await expect(heading(mia, texts.CODE_OF_CONDUCT.WAITING_FOR_PARTICIPANT)).toBeVisible();
  service.awardBadge("Mia", "Lighthouse", 5);
  await expect(page.getByText(texts.MY_BADGES_SCREEN.BADGE_5_DESC)).toBeAttached();
  const party = page.getByRole("dialog", { name: texts.MESSAGE_SCREEN.CONGRATULATIONS });
  await expect(party).toBeHidden();
  await mia.press("Minimize call to small window");
  await expect(party).toBeVisible();
});

test("a call that nobody answers is missed, and leaves the camera off", async ({ app: jon, service }) => {
  const { page, texts } = jon;
  const devices = await watchDevices(jon);
  await openChat(jon, "jon", /^Zoe/);
  await call(jon);
  await expect(heading(jon, texts.CODE_OF_CONDUCT.WAITING_FOR_PARTICIPANT)).toBeVisible();
  expect(await devices()).toEqual(["live", "live"]);
  await page.clock.fastForward("05:00");
  await expect(page.getByText(texts.TOAST_MESSAGES.MISSED_CALL_MESSAGE)).toBeVisible();
  expect(await devices()).toEqual(["ended", "ended"]);
  expect(service.records.rooms.all.at(-1)?.status).toBe("missed-call");
  await expect(page.getByText(texts.MESSAGE_SCREEN.MISSED_VIDEO_CALL)).toBeVisible();
});

test("camera and microphone are off after every way out of a call", async ({ app: mia, service }) => {
  // Six calls take longer.
  test.slow();
  const { page, texts } = mia;
  const devices = await watchDevices(mia);
  const { WAITING_FOR_PARTICIPANT } = texts.CODE_OF_CONDUCT;
  await openChat(mia, "mia", /^Max/);
  const waits = () => expect(heading(mia, WAITING_FOR_PARTICIPANT)).toBeVisible();
  const closeFeedback = () =>
    page.getByRole("dialog").getByRole("button", { name: texts.APP_NOTICES.SPOKEN.CLOSE }).click();
  const waysOut: Record<string, () => Promise<unknown>> = {
    async "hung up while waiting"() {
      await waits();
      await mia.press("End call");
    },
    async "hung up before the server has answered"() {
      await expect(ownPicture(mia)).toBeVisible();
      await mia.press("End call");
      // The other person isn't left with an invitation to an empty call.
      await expect.poll(() => service.records.rooms.all.map(({ status }) => status)).toContain("missed-call");
    },
    async "no way in"() {
      await expect(page.getByText("No room today")).toBeVisible();
    },
    async "hung up in the small window, with the camera off"() {
      await waits();
      const hangUp = service.as("max").call("Mia and Max");
      await expect(heading(mia, "Max")).toBeVisible();
      await mia.press("Turn camera off");
      await mia.press("Minimize call to small window");
      await mia.press("End call");
      hangUp();
      await closeFeedback();
    },
    async "cut off"() {
      await waits();
      service.dropConnections("mia");
      await closeFeedback();
    },
    // Must be the last case, as it ends the session.
    async "shut out of the project"() {
      await waits();
      for (const membership of service.records.projectUsers.all) membership.is_authorized = false;
      await mia.press("Minimize call to small window");
      await mia.press("menu");
      await mia.press("My profile");
    },
  };
  let calls = 0;
  for (const [name, leave] of Object.entries(waysOut)) {
    if (name === "hung up before the server has answered") service.next("POST", "tokens", { delay: 3_000 });
    if (name === "no way in")
      service.next("POST", "tokens", { status: 422, body: { errors: [{ title: "No room today" }] } });
    await call(mia);
    await leave();
    calls++;
    await expect.poll(devices, name).toEqual(Array(2 * calls).fill("ended"));
  }
});

test("a call begins although the answer that opened its room is lost", async ({ app: jon, service }) => {
  const { rooms } = service.records;
  const before = rooms.all.length;
  await openChat(jon, "jon", /^Zoe/);
  service.next("POST", "tokens", { status: 504, malformed: true, takesEffect: true });
  await call(jon);
  await expect(heading(jon, jon.texts.CODE_OF_CONDUCT.WAITING_FOR_PARTICIPANT)).toBeVisible();
  expect(rooms.all).toHaveLength(before + 1);
});

test("a call ends in words when the camera is refused or the connection breaks", async ({
  app: mia,
  service,
}) => {
  const { page, texts } = mia;
  await openChat(mia, "mia", /^Max/);
  const alerts: string[] = [];
  page.on("dialog", (dialog) => {
    alerts.push(dialog.message());
    void dialog.dismiss();
  });
  await page.evaluate(() => {
    const devices = navigator.mediaDevices;
    const ask = devices.getUserMedia.bind(devices);
    devices.getUserMedia = async () => {
      devices.getUserMedia = ask;
      throw new DOMException("Permission denied", "NotAllowedError");
    };
  });
  await call(mia);
  await expect.poll(() => alerts).toEqual([texts.ALERT_MESSAGES.PERMISSION_REQUIRED_TO_START_CALL]);
  // Simulates an exception in the call provider's code.
  await page.evaluate((fault) => {
    const { MediaStream } = window;
    window.MediaStream = class {
      constructor() {
        Object.assign(window, { MediaStream });
        throw new Error(fault);
      }
    } as typeof MediaStream;
  }, intendedFault);
  await call(mia);
  await expect(page.getByText(texts.CALL_NOTICES.INTERRUPTED)).toBeVisible();
  await expect(page.getByText(texts.CALL_NOTICES.INTERRUPTED)).toBeHidden();
  await call(mia);
  await expect(heading(mia, texts.CODE_OF_CONDUCT.WAITING_FOR_PARTICIPANT)).toBeVisible();
  service.dropConnections("mia");
  await expect(page.getByText(texts.CALL_NOTICES.INTERRUPTED)).toBeVisible();
  await expect(
    page.getByRole("dialog").getByRole("button", { name: texts.CODE_OF_CONDUCT.SUBMIT }),
  ).toBeVisible();
});

test("the small window stays on the screen and off what is being written", async ({ app: mia, service }) => {
  const { page, texts } = mia;
  await openChat(mia, "mia", /^Max/);
  await call(mia);
  await expect(ownPicture(mia)).toBeVisible();
  await expect(heading(mia, texts.CODE_OF_CONDUCT.WAITING_FOR_PARTICIPANT)).toBeVisible();
  const hangUp = service.as("max").call("Mia and Max");
  await expect(heading(mia, "Max")).toBeVisible();
  await mia.press("Minimize call to small window");
  const end = page.getByRole("button", { name: texts.CALL_NOTICES.SPOKEN.END });
  const box = page.getByRole("textbox");
  await mia.press("Shift window");
  // The window keeps its corner, and a tap on it hides its buttons.
  const corner = await end.boundingBox();
  await mia.press("Switch to full screen mode");
  await mia.press("Minimize call to small window");
  expect(await end.boundingBox()).toEqual(corner);
  const picture = page.getByText("Max", { exact: true }).last();
  await picture.click();
  await expect(end).toBeHidden();
  await picture.click();
  await box.fill("A few words\nand more of them\nand more");
  for (const viewport of [
    { width: 320, height: 315 },
    { width: 568, height: 320 },
    { width: 390, height: 844 },
  ]) {
    await page.setViewportSize(viewport);
    await expect(end).toBeInViewport({ ratio: 1 });
    await expect
      .poll(async () => {
        const [button, field] = [await end.boundingBox(), await box.boundingBox()];
        return button && field && button.y + button.height <= field.y;
      })
      .toBe(true);
  }
  // During a call the rest of the app can be used, but signing out is blocked.
  await mia.press("menu");
  await expect(end).toBeInViewport({ ratio: 1 });
  await mia.press("Sign out");
  await expect(page.getByText(texts.SCHEDULE_SCREEN.CALL_IN_PROGRESS)).toBeVisible();
  hangUp();
});

test("an appointment is declined by its link, and a refusal keeps the reason", async ({
  app: mia,
  service,
}) => {
  const { page, texts } = mia;
  const [appointment] = service.records.scheduleCalls.all;
  const alerts: string[] = [];
  page.on("dialog", (dialog) => {
    alerts.push(dialog.message());
    void dialog.accept();
  });
  service.as("Mia").write("Mia and Max", "About our call");
  await mia.signIn("mia");
  await mia.open(`/channels/${appointment?.channel_id}?call=${appointment?.id}&state=decline`);
  const reason = page.getByRole("textbox", { name: texts.SCHEDULE_SCREEN.DECLINE_REASON_MESSAGE });
  await mia.press(texts.CODE_OF_CONDUCT.SUBMIT);
  await expect(page.getByText(texts.VALIDATION_MESSAGES.INVALID_REPORT_MESSAGE)).toBeVisible();
  await reason.fill("I'm at school then");
  service.next("PUT", "schedule_calls", { status: 422, body: { errors: [{ title: "Not now" }] } });
  await mia.press(texts.CODE_OF_CONDUCT.SUBMIT);
  await expect(page.getByText("Not now")).toBeVisible();
  await mia.press("Dismiss");
  await expect(reason).toHaveValue("I'm at school then");
  await mia.press(texts.CODE_OF_CONDUCT.SUBMIT);
  await expect(reason).toBeHidden();
  expect(appointment).toMatchObject({ state: "declined", decline_reason: "I'm at school then" });
  expect(alerts).toEqual([texts.SCHEDULE_SCREEN.DECLINE_SCHEDULE]);
  // Also directly below her own message.
  await expect(page.getByText(texts.SCHEDULE_SCREEN.INVITATION_DECLINED)).toHaveCount(2);
});

test("an appointment is proposed, moved, accepted by its link and joined at its time", async ({
  app: mia,
  secondWindow,
  service,
}) => {
  const texts = mia.texts.SCHEDULE_SCREEN;
  const { scheduleCalls: appointments, messages, rooms } = service.records;
  for (const table of [appointments, messages, rooms]) for (const { id } of [...table.all]) table.remove(id);
  const alerts: string[] = [];
  mia.page.on("dialog", (dialog) => {
    alerts.push(dialog.message());
    void dialog.accept();
  });
  await openChat(mia, "mia", /^Max/);
  await openRoute(mia.page, "AppointmentScheduleModal");
  await mia.press(texts.SCHEDULE_BUTTON);
  await mia.press("Dismiss");
  await mia.page.getByRole("textbox", { name: texts.TITLE_PLACEHOLDER }).fill("My interview");
  await mia.page.getByRole("radio", { name: "45 mins" }).click();
  service.next("POST", "schedule_calls", { status: 422, body: { errors: [{ title: "Not now" }] } });
  await mia.press(texts.SCHEDULE_BUTTON);
  await expect(mia.page.getByText("Not now")).toBeVisible();
  await mia.press("Dismiss");
  await mia.press(texts.SCHEDULE_BUTTON);
  await expect(mia.page.getByRole("button", { name: texts.EDIT })).toBeVisible();
  await mia.press(texts.EDIT);
  await mia.page.getByRole("combobox", { name: texts.SELECT_TIME }).click();
  await mia.page.getByRole("radio", { name: "12:30" }).click();
  await mia.press(texts.SCHEDULE_BUTTON);
  const { SUCCESSFULL_MESSAGE, RESCHEDULE_SUCCESSFULL_MESSAGE } = texts;
  await expect.poll(() => alerts).toEqual([SUCCESSFULL_MESSAGE, RESCHEDULE_SUCCESSFULL_MESSAGE]);
  await expect(mia.page.getByText(/12:30$/)).toBeVisible();
  const [appointment] = appointments.all;
  expect(appointment).toMatchObject({
    title: "My interview",
    state: "pending",
    scheduled_at: { duration: 2700 },
  });

  const max = await secondWindow();
  max.page.on("dialog", (dialog) => dialog.accept());
  await openChat(max, "max", /^Mia/);
  await max.receive(`/channels/${appointment?.channel_id}?call=${appointment?.id}&state=accept`);
  await expect.poll(() => appointment?.state).toBe("accepted");
  const join = max.page.getByRole("button", { name: `${texts.JOIN_CALL} Mia` });
  await join.click();
  await expect(max.page.getByText(texts.WAIT_FOR_CALL)).toBeVisible();
  await max.page.clock.fastForward("31:00");
  await join.click();
  await max.press("Ok, got it!");
  await expect(heading(max, max.texts.CODE_OF_CONDUCT.WAITING_FOR_PARTICIPANT)).toBeVisible();
});

test("the page for trying out camera and sound closes itself once they work", async ({ app: mia }) => {
  const { page, texts } = mia;
  await mia.signIn("mia");
  await expect(page.getByRole("button", { name: "menu" })).toBeVisible();
  await openRoute(page, "ZoomTests");
  await page.frameLocator(`iframe[title="${texts.SCHEDULE_SCREEN.VIDEO_CALL}"]`).getByRole("link").click();
  await expect(page.getByText(texts.VIDEO_CALL.VIDEO_CALL_TESTED_SUCCESSFULLY)).toBeVisible();
  await expect(page.getByRole("heading", { name: "Zoom Test" })).toBeHidden();
});
