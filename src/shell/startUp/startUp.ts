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

export type Stage =
  | { shows: "spinner" }
  | { shows: "update"; update: Update }
  | { shows: "offline" }
  | { shows: "failure"; text: string };

export const spinner: Stage = { shows: "spinner" };

interface StartUp {
  /** Drawer route to open in place of home. */
  redirectTo?: PlainRoute;
  /** The user has dismissed the update. */
  isUpdateSeen?: boolean;
  /** Whether the start-up screen is still shown; the user may have navigated away. */
  isThere: () => boolean;
}

export function stageOf(reason: unknown): Stage {
  if (isNoReply(reason)) return { shows: "offline" };
  const { NO_CONVERSATIONS, START_UP_FAILED } = Strings.APP_NOTICES;
  return { shows: "failure", text: reason instanceof NoConversations ? NO_CONVERSATIONS : START_UP_FAILED };
}

const findUpdate = (): Thunk<Promise<Update | undefined>> => async (dispatch) => {
  const release = await dispatch(appUpdateCheck()).catch(() => null);
  return updateDue(release, appVersion, device.platform);
};

// Timeout in seconds: a slow version check must not block the start. Shorter than the launch image is shown, so that
// the welcome screen can follow it directly.
const secondsForRelease = 1.5;
// Timeout for the version check once everything else is loaded.
const secondsForLateRelease = 0.3;
// After this time the start-up screen replaces the launch image, which can't show progress.
const secondsForLaunch = 2;

/** Loads what the first screen needs and returns its route. */
const firstRoute =
  (signedIn: boolean): Thunk<Promise<PlainRoute>> =>
  async (dispatch, getState) => {
    if (!signedIn) return screenAfterSignOut(getState()) ?? "WelcomeScreen";
    await dispatch(loadProject());
    await dispatch(applyLanguage());
    return firstScreen(getState(), await dispatch(introSeen()));
  };

let latest = 0;

/** Everything before the first screen, without rendering or navigating. */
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

  // Also if loading fails: an update may be the fix.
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

/** Follows the launch link after the app has opened with this route. */
const opened =
  (route: PlainRoute, prepared: Prepared): Thunk<Promise<void>> =>
  async (dispatch) => {
    const { signedIn, link, comesFirst } = prepared;
    // New users see the onboarding before any conversation.
    const isTooEarly = signedIn && link?.asksFor === "channel" && route !== "DrawerNavigator";
    if (!comesFirst && !isTooEarly) await dispatch(followLaunchLink(prepared));
  };

const loaded = () => deviceStorage.write("DataLoaded", { DataLoaded: true });

/** The first route, and what to run after it is shown. */
export interface Opening {
  route: PlainRoute;
  afterwards?: Thunk<Promise<void>>;
}

/** Fallback: the start-up screen loads the data or shows what is wrong. */
export const throughStartUp: Opening = { route: "SplashScreen" };

/** Undefined if the user must see a message or an update first, or a link must be followed first. */
async function openingAfter(preparing: Promise<Prepared>): Promise<Opening | undefined> {
  const prepared = await preparing;
  if (prepared.isLost || prepared.update || !prepared.route) return undefined;
  const route = await prepared.route;
  if (prepared.signedIn) await loaded();
  return { route, afterwards: opened(route, prepared) };
}

let begun: Promise<Prepared> | undefined;

/**
 * Starts loading before the first render. Usually the app then opens directly with its first real screen; otherwise the
 * start-up screen continues this run.
 */
export const startAhead = (): Thunk<Promise<Opening>> => async (dispatch) => {
  begun = mayBeIgnored(dispatch(prepare()));
  // After an error the start-up screen starts over, as the session may have been lost.
  const opening = openingAfter(begun).catch(() => throughStartUp);
  const inTime = await within(secondsForLaunch, opening);
  // Clears errors from loading: the app has opened all the same, or the start-up screen shows them itself.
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
  (options: StartUp): Thunk<Promise<Stage>> =>
  async (dispatch, getState) => {
    const { redirectTo, isUpdateSeen, isThere } = options;
    const preparing = begun ?? dispatch(prepare(isUpdateSeen));
    begun = undefined;
    const prepared = await preparing;
    const { isOutdated, isLost, update, signedIn, comesFirst } = prepared;

    // Race: iPhones may know of their connection only after the first question. Starts over, with the version check.
    if (isLost) return isOnline(getState()) ? dispatch(run(options)) : { shows: "offline" };
    if (update && isThere()) return { shows: "update", update };
    // A link has led away before the version check answered.
    if (update?.isForced && !isOutdated()) {
      resetStackAndNavigate("SplashScreen");
      return spinner;
    }
    // On a timeout the app starts normally and the link is followed in parallel, like one that arrives later.
    if (comesFirst && (await briefly(dispatch(followLaunchLink(prepared))))) return spinner;

    const route = await (prepared.route ?? dispatch(firstRoute(signedIn)));
    if (isOutdated()) return spinner;
    if (signedIn) await loaded();
    if (isThere()) open(route, redirectTo);
    await dispatch(opened(route, prepared));
    return spinner;
  };

/**
 * Loads the current project and opens the app, or returns what the start-up screen has to show. If the screen was
 * unmounted, loading still completes; if a newer run has started, this one stops.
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
