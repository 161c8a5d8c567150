import { screenAfterSignOut } from "../../accounts/data";
import { checkNetwork, isOnline } from "../../core/connectivity";
import { isNoReply } from "../../core/http";
import { errorHandler } from "../../core/messages";
import { type PlainRoute, resetStackAndNavigate, whenRouteIsReady } from "../../core/navigation";
import { mayBeIgnored } from "../../core/remote";
import { briefly, within } from "../../core/running";
import { isSignedIn } from "../../core/session/authorization";
import type { AppDispatch, RootState, Thunk } from "../../core/state";
import { deviceStorage } from "../../core/storage";
import { Strings } from "../../core/texts";
import { appVersion } from "../../platform/appVersion";
import { readConnectivity } from "../../platform/connectivity";
import { device } from "../../platform/device";
import { introSeen } from "../intro/introSeen";
import { applyLanguage } from "../language";
import { followLink } from "../links/followLink";
import { mayReplaceSession } from "../links/readLink";
import { firstScreen } from "./firstScreen";
import { launchLink, launchLinkFollowed } from "./launchLink";
import { loadProject, NoConversations } from "./loadProject";
import { appUpdateCheck, type Update, updateDue } from "./release";

/** What the start-up screen shows. */
export type Stage =
  | { shows: "spinner" }
  | { shows: "update"; update: Update }
  | { shows: "offline" }
  | { shows: "failure"; text: string };

export const spinner: Stage = { shows: "spinner" };

interface StartUp {
  /** The drawer route to open in place of home. */
  redirectTo?: PlainRoute;
  /** The user has put off the update. */
  isUpdateSeen?: boolean;
  /** Whether the start-up screen still stands; the user may have been led elsewhere meanwhile. */
  isThere: () => boolean;
}

/** Why the app cannot open, in the user's words. */
export function stageOf(reason: unknown): Stage {
  if (isNoReply(reason)) return { shows: "offline" };
  const { NO_CONVERSATIONS, START_UP_FAILED } = Strings.APP_NOTICES;
  return { shows: "failure", text: reason instanceof NoConversations ? NO_CONVERSATIONS : START_UP_FAILED };
}

const findUpdate = (): Thunk<Promise<Update | undefined>> => async (dispatch) => {
  const release = await dispatch(appUpdateCheck()).catch(() => null);
  return updateDue(release, appVersion, device.platform);
};

// Not knowing of a newer version is no reason to keep anybody out. Shorter than the launch picture stands, so that
// the welcome screen follows on it.
const secondsForRelease = 1.5;
// For the app itself, where all the rest was there first.
const secondsForLateRelease = 0.3;
// The phone's launch picture says nothing: a start that takes longer has the start-up screen.
const secondsForLaunch = 2;

/** Where the app opens, once all that this screen needs is there. */
const firstRoute =
  (signedIn: boolean): Thunk<Promise<PlainRoute>> =>
  async (dispatch, getState) => {
    if (!signedIn) return screenAfterSignOut(getState()) ?? "WelcomeScreen";
    await dispatch(loadProject());
    await dispatch(applyLanguage());
    return firstScreen(getState(), await dispatch(introSeen()));
  };

let latest = 0;

/** All that comes before the first screen. Nothing shows yet, and nobody is led anywhere. */
const prepare = (isUpdateSeen?: boolean) => async (dispatch: AppDispatch, getState: () => RootState) => {
  const number = ++latest;
  const isOutdated = () => number !== latest;

  await deviceStorage.write("DataLoaded", { DataLoaded: false });
  await dispatch(applyLanguage());
  const connection = await readConnectivity().catch(() => null);
  if (connection) await dispatch(checkNetwork(connection));
  const online = isOnline(getState());

  const updateFound = online && !isUpdateSeen ? dispatch(findUpdate()) : Promise.resolve(undefined);

  const signedIn = await isSignedIn();
  const link = isOutdated() ? undefined : await dispatch(launchLink(signedIn));
  const comesFirst = !!link && mayReplaceSession(link);
  const route = comesFirst ? undefined : mayBeIgnored(dispatch(firstRoute(signedIn)));

  // Also where loading fails: a new version may be what it takes.
  const lateUpdate = () => within(secondsForLateRelease, updateFound);
  const update = await (signedIn && route
    ? Promise.race([updateFound, route.then(lateUpdate, lateUpdate)])
    : within(secondsForRelease, updateFound));
  return { isOutdated, isLost: !signedIn && !online, update, signedIn, link, comesFirst, route };
};

type Prepared = Awaited<ReturnType<ReturnType<typeof prepare>>>;

const followLaunchLink =
  ({ link, signedIn }: Prepared): Thunk<Promise<boolean>> =>
  async (dispatch) => {
    if (!link) return false;
    launchLinkFollowed();
    return dispatch(followLink(link, { isSignedIn: signedIn }));
  };

/** What the launch link asks for follows once the app stands open on this route. */
const opened =
  (route: PlainRoute, prepared: Prepared): Thunk<Promise<void>> =>
  async (dispatch) => {
    const { signedIn, link, comesFirst } = prepared;
    // The slides of a new user come before any conversation.
    const isTooEarly = signedIn && link?.asksFor === "channel" && route !== "DrawerNavigator";
    if (!comesFirst && !isTooEarly) await dispatch(followLaunchLink(prepared));
  };

const loaded = () => deviceStorage.write("DataLoaded", { DataLoaded: true });

/** The route that the app opens with, and what follows once it stands. */
export interface Opening {
  route: PlainRoute;
  afterwards?: Thunk<Promise<void>>;
}

/** The start-up screen sees to everything. */
export const throughStartUp: Opening = { route: "SplashScreen" };

/** None where something has to be said, asked or done first. */
async function openingAfter(preparing: Promise<Prepared>): Promise<Opening | undefined> {
  const prepared = await preparing;
  if (prepared.isLost || prepared.update || !prepared.route) return undefined;
  const route = await prepared.route;
  if (prepared.signedIn) await loaded();
  return { route, afterwards: opened(route, prepared) };
}

let begun: Promise<Prepared> | undefined;

/**
 * Begins the app's first start before anything is drawn. Mostly the app can then open with its first real screen; else
 * the start-up screen goes on from here.
 */
export const startAhead = (): Thunk<Promise<Opening>> => async (dispatch) => {
  begun = mayBeIgnored(dispatch(prepare()));
  // After a failure it begins anew: the session may be what was lost.
  const opening = openingAfter(begun).catch(() => throughStartUp);
  const inTime = await within(secondsForLaunch, opening);
  // What failed on the way is no news where the app opens all the same; else the start-up screen has the word.
  dispatch(errorHandler());
  if (!inTime) return throughStartUp;
  begun = undefined;
  return inTime;
};

function open(route: PlainRoute, redirectTo?: PlainRoute) {
  resetStackAndNavigate(route);
  if (redirectTo && route === "DrawerNavigator") {
    whenRouteIsReady(redirectTo, () => resetStackAndNavigate(redirectTo));
  }
}

const run =
  ({ redirectTo, isUpdateSeen, isThere }: StartUp): Thunk<Promise<Stage>> =>
  async (dispatch) => {
    const preparing = begun ?? dispatch(prepare(isUpdateSeen));
    begun = undefined;
    const prepared = await preparing;
    const { isOutdated, isLost, update, signedIn, comesFirst } = prepared;

    if (isLost) return { shows: "offline" };
    if (update && isThere()) return { shows: "update", update };
    // A link that no answer comes for is followed on beside the start, as one that arrives later is.
    if (comesFirst && (await briefly(dispatch(followLaunchLink(prepared))))) return spinner;

    const route = await (prepared.route ?? dispatch(firstRoute(signedIn)));
    if (isOutdated()) return spinner;
    if (signedIn) await loaded();
    if (isThere()) open(route, redirectTo);
    await dispatch(opened(route, prepared));
    return spinner;
  };

/**
 * Loads the current project and opens the app, or says what the start-up screen has to show instead. A run whose
 * screen is gone finishes its loading; one that a newer run has overtaken leaves the rest to that.
 */
export const startUp =
  (options: StartUp): Thunk<Promise<Stage>> =>
  async (dispatch) => {
    try {
      return await dispatch(run(options));
    } catch (reason) {
      return stageOf(reason);
    }
  };
