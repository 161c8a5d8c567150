/*
 * Adds the pages that greet people: landing pages of single projects, generic pages by role and
 * language, and one app release. The short lists at the top hold just what differs, and addPages
 * fills in the rest. Only the landing pages depend on other records, as their projects are looked
 * up by name and must exist.
 */
import { avatarOf } from "../pictures/avatars.ts";
import type { GenericLandingPage, LandingPage, Records } from "../records.ts";
import { projectNamed } from "./people.ts";

/**
 * An entry without a project belongs to Lighthouse, and one without a role is for mentees. The
 * entries vary on purpose in what they hold: text with and without markup, two kinds of video, and
 * pages that are switched off.
 */
const landingPages: (Partial<LandingPage> & { project?: string })[] = [
  {
    role: "mentee",
    title: "Welcome to Lighthouse",
    intro: "<p>Your mentor has <b>been where you are</b>.</p>",
    body: "Say hello, ask anything, and take it one step at a time.",
    image_id: "tavora-assets/upload/picture-lighthouse.png",
    video_id: "aqz-KE-bpKQ",
    video_type: "youtube",
  },
  { role: "mentor", title: "", landing_page_enabled: false },
  { project: "Pebble 1", landing_page_enabled: false },
  {
    role: "coordinator",
    title: "Lighthouse for coordinators",
    intro: "Everybody's conversations at a glance.",
    body: "Write to us whenever a pair needs a hand.",
    video_id: "76979871",
    video_type: "vimeo",
  },
];

/**
 * The order counts, as addPages takes the values apart by position. A missing quote has to be
 * written as null, while the picture at the end can be left out.
 */
type Words = [greeting: string, title: string, quote: string | null, tip: string, picture?: string];
const portrait = avatarOf("Seren");

/**
 * The inner keys are stored as project_role_id. Both languages have the same keys with the same
 * number of pages, so a page added to one needs its counterpart in the other. Key 3 has two pages,
 * one of them without a quote or a picture.
 */
const genericPages: Record<"en" | "dy", Record<number, Words[]>> = {
  en: {
    3: [
      [
        "it's good to see you!",
        "One step at a time",
        "Every expert was once a beginner.",
        "Ask one question today.",
        portrait,
      ],
      ["what's new with you?", "Keep talking", null, "Tell your mentor about your week."],
    ],
    2: [
      [
        "it's good to have you here.",
        "Thank you for being a mentor",
        "Listening is half of helping.",
        "Ask how last week went.",
      ],
    ],
    1: [
      [
        "it's good to have you back.",
        "Every pair counts",
        "Many hands make light work.",
        "Have a look at the community.",
      ],
    ],
  },
  dy: {
    3: [
      [
        "braf dy weld di!",
        "Un cam ar y tro",
        "Dechreuwr oedd pob arbenigwr unwaith.",
        "Gofynna un cwestiwn heddiw.",
        portrait,
      ],
      ["beth sy'n newydd?", "Dalia i siarad", null, "Dyweda wrth dy fentor am dy wythnos."],
    ],
    2: [
      [
        "mae'n braf eich cael chi yma.",
        "Diolch am fod yn fentor",
        "Mae gwrando'n hanner helpu.",
        "Gofynnwch sut aeth yr wythnos ddiwethaf.",
      ],
    ],
    1: [
      [
        "croeso'n ôl.",
        "Mae pob pâr yn cyfrif",
        "Llawer o ddwylo a wna waith yn ysgafn.",
        "Cymerwch gip ar y gymuned.",
      ],
    ],
  },
};

export function addPages(records: Records): void {
  // Taking project out here keeps the name from being stored with the page; the row gets the
  // project's id instead.
  for (const { project = "Lighthouse", ...page } of landingPages) {
    // The page is spread last, so its values replace the defaults. "Pebble 1" thus becomes a
    // mentee page with an empty title that is switched off.
    records.landingPages.add({
      project_id: projectNamed(records, project).id,
      role: "mentee",
      title: "",
      intro: null,
      body: null,
      video_id: null,
      video_type: null,
      image_id: null,
      landing_page_enabled: true,
      ...page,
    });
  }
  for (const language of ["en", "dy"] as const) {
    // Object.entries turns the numeric keys into strings, hence Number(role) below.
    for (const [role, pages] of Object.entries(genericPages[language])) {
      // The default turns a picture that was left out into null, so the row has no undefined
      // field.
      for (const [greeting, title, quote, top_tip, image_id = null] of pages) {
        const page: Omit<GenericLandingPage, "id"> = {
          project_role_id: Number(role),
          language,
          greeting,
          title,
          quote,
          top_tip,
          image_id,
        };
        records.genericLandingPages.add(page);
      }
    }
  }
  // Both force flags are false, so this release demands no update on either platform.
  records.appReleases.add({
    android_version: "0.0.1",
    ios_version: "0.0.1",
    is_android_force_update: false,
    is_ios_force_update: false,
    android_store_link: "https://play.google.com/store/apps/details?id=org.example.tavora",
    ios_store_link: "https://apps.apple.com/app/id0000000000",
  });
}
