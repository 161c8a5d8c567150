/*
 * Brings up the activities and assignments of a young person, mia, and of a mentor, max. Most
 * entries walk through the menu; empty and failed lists come from answers set up beforehand, since
 * the list is requested once its page opens.
 */
import { answered, as, press, refused, type Screen, type Step, scrollDown } from "./steps.ts";

const chooseFile: Step = async (app) => {
  // Listening starts before the press, or the event could pass unnoticed. Awaiting it here would
  // hang, because only the press below opens the chooser.
  const choosing = app.page.waitForEvent("filechooser");
  await app.press("Files");
  // The file exists only in memory: 20,000 zero bytes under a text name, so nothing is needed on
  // disk.
  await (await choosing).setFiles({
    name: "my plan.txt",
    mimeType: "text/plain",
    buffer: Buffer.alloc(20_000),
  });
};

export const activities: Record<string, Screen> = {
  "activities-offline": as("mia", press("menu"), (app) => app.goOffline(), press("Activities")),
  activities: as("mia", press("menu", "Activities")),
  "activities-further": as("mia", press("menu", "Activities"), scrollDown(1_000)),
  "activities-mentor": as("max", press("menu", "Activities")),
  "activities-none": as(
    "mia",
    answered(/attached_activities/, { data: [], meta: { record_count: 0 } }),
    press("menu", "Activities"),
  ),
  "activities-failed": as("mia", refused(/project_user_activities/), press("menu", "Activities")),
  "activity-text": as("mia", press("menu", "Activities", "Your first CV")),
  "activity-options": as("mia", press("menu", "Activities", /: Interviews/)),
  "activity-next": as("mia", press("menu", "Activities", /: Interviews/, "Next")),
  "activity-refused": as("mia", press("menu", "Activities", "Kind words")),
  "activity-picture": as("mia", press("menu", "Activities", "A picture of the future")),
  "activity-video": as("mia", press("menu", "Activities", "How others chose")),
  "activity-review": as("max", press("menu", "Activities", /Interviews.*Mia/)),
  assignments: as("mia", press("menu", "Assignments")),
  "assignments-mentor": as("max", press("menu", "Assignments")),
  "assignments-upload": as("mia", press("menu", "Assignments", "Upload Assignment"), chooseFile),
  "assignments-none": as(
    "mia",
    answered(/\/assignments/, { data: [], meta: { record_count: 0 } }),
    press("menu", "Assignments"),
  ),
};
