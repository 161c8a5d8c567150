/*
 * Leads two users, mia and sam, through the menu to their badges, varying the records, the
 * connection or the scroll position on the way. Steps that change what the service answers stand
 * before the press that triggers the request.
 */
import { allBadges, as, press, refused, type Screen, scrollDown } from "./steps.ts";

export const achievements: Record<string, Screen> = {
  badges: as("mia", press("menu", "My badges")),
  "badges-further": as("mia", press("menu", "My badges"), scrollDown(400)),
  "badges-end": as("mia", press("menu", "My badges"), scrollDown(5_000)),
  "badges-all": as("mia", allBadges, press("menu", "My badges")),
  "badges-all-further": as("mia", allBadges, press("menu", "My badges"), scrollDown(500)),
  "badges-all-end": as("mia", allBadges, press("menu", "My badges"), scrollDown(5_000)),
  "badges-details": as("mia", press("menu", "My badges", /We have lift off|Ffwrdd/)),
  "badges-none": as("sam", press("menu", "My badges")),
  "badges-offline": as("mia", press("menu"), (app) => app.goOffline(), press("My badges")),
  "badges-certificate": as(
    "mia",
    allBadges,
    press("menu", "My badges"),
    ({ service }) => {
      // Holds the answer back for 60,000 ms, a full minute, so the screen can be caught while the
      // certificate is still on its way. It has to be set before the button is pressed.
      service.next("POST", "gamification_certificates", { delay: 60_000 });
      return Promise.resolve();
    },
    press("Download Certificate"),
  ),
  "badges-failed": as("mia", refused(/badges/), press("menu", "My badges")),
  "badges-streak": as("mia", press("menu", "My badges", "Message streak tab")),
  "badges-no-streak": as("sam", press("menu", "My badges", "Message streak tab")),
};
