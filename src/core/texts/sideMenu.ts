/** Entries of the drawer, in order. An empty route means that pressing the entry doesn't navigate. */
const entries = [
  { id: "home", route: "LandingPage", type: "button", en: "Home", cy: "Hafan" },
  { id: "channel", route: "Channels", type: "label", en: "Conversations", cy: "Sgyrsiau" },
  { id: "resources", route: "", type: "button", en: "My account", cy: "Fy nghyfrif" },
  { id: "myAccount", route: "Profile", type: "button", en: "My profile", cy: "Fy mhroffil" },
  { id: "myAchievement", route: "achievement", type: "button", en: "My badges", cy: "Fy mathodynnau" },
  { id: "mentorAccount", route: "mentorProfile", type: "button", en: "My mentor", cy: "Fy mentor" },
  {
    id: "projectResourcesScreen",
    route: "ProjectMaterial",
    type: "button",
    en: "Project materials",
    cy: "Deunyddiau'r prosiect",
  },
  // The drawer appends the project's own term for its experts.
  { id: "askTheGraduate", route: "AskTheGuruScreen", type: "button", en: "Ask the", cy: "Gofynnwch i'r" },
  { id: "activities", route: "Activities", type: "button", en: "Activities", cy: "Gweithgareddau" },
  { id: "assignments", route: "Assignment", type: "button", en: "Assignments", cy: "Aseiniadau" },
  { id: "communities", route: "CommunitiesScreen", type: "button", en: "Communities", cy: "Cymunedau" },
  { id: "language", route: "language", type: "button", en: "Language", cy: "Language" },
  { id: "signOut", route: "LogOut", type: "button", en: "Sign out", cy: "Allgofnodi" },
] as const;

/**
 * One entry of the drawer with its title already in a single language, so whoever renders it needs
 * no language of its own.
 */
export type SideMenuElement = {
  readonly title: string;
  /**
   * Derived from the table, whose `as const` keeps the literal routes: a new entry extends this
   * union by itself, and comparing with a misspelt route doesn't compile.
   */
  readonly route: (typeof entries)[number]["route"];
  readonly id: (typeof entries)[number]["id"];
  /**
   * Written out instead of derived, so an entry of a third kind in the table fails to compile in
   * `sideMenu` until it is added here.
   */
  readonly type: "button" | "label";
  /**
   * `sideMenu` sets this to true for each entry.
   */
  readonly isRequired: boolean;
};

/**
 * The computed key picks the title from the column named like the language: for the first entry,
 * "en" gives "Home" and "cy" gives "Hafan". Table order is kept, and each call builds a new array
 * with new objects.
 */
export const sideMenu = (language: "en" | "cy"): readonly SideMenuElement[] =>
  entries.map(({ id, route, type, [language]: title }) => ({ title, route, id, type, isRequired: true }));
