import { screenAfterSignOut } from "../../accounts/data";
import { checkNetwork, isOnline } from "../../core/connectivity";
import { isNoReply } from "../../core/http";
import { resetNavigation, resetStackAndNavigate, whenRouteIsReady } from "../../core/navigation";
import { mayBeIgnored } from "../../core/remote";
import { within } from "../../core/running";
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
import { type Link, mayReplaceSession } from "../links/readLink";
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
  redirectTo?: string;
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

function open(route: string, redirectTo?: string) {
  resetStackAndNavigate(route);
  if (redirectTo && route === "DrawerNavigator") {
    whenRouteIsReady(redirectTo, () => resetStackAndNavigate(redirectTo));
  }
}

const findUpdate = (): Thunk<Promise<Update | undefined>> => async (dispatch) => {
  const release = await dispatch(appUpdateCheck()).catch(() => null);
  return updateDue(release, appVersion, device.platform);
};

// Not knowing of a newer version is no reason to keep anybody out.
const secondsForRelease = 2;
// A link that no answer comes for is followed on beside the start, as one that arrives later is.
const secondsForLink = 5;

const welcome = (): Thunk => (_, getState) =>
  resetNavigation(screenAfterSignOut(getState()) ?? "WelcomeScreen");

let latest = 0;

/** What a start asks the phone and the server before it has anything to show. */
const begin = (isUpdateSeen?: boolean) => async (dispatch: AppDispatch, getState: () => RootState) => {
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
  const comesFirst = link && mayReplaceSession(link);
  const loading = signedIn && !comesFirst ? mayBeIgnored(dispatch(loadProject())) : undefined;
  return { isOutdated, online, updateFound, signedIn, link, comesFirst, loading };
};

let begun: ReturnType<ReturnType<typeof begin>> | undefined;

/** Begins the app's first start before its first screen is drawn, so that the server answers meanwhile. */
export const startAhead = (): Thunk => (dispatch) => {
  begun = mayBeIgnored(dispatch(begin()));
};

const run =
  ({ redirectTo, isUpdateSeen, isThere }: StartUp): Thunk<Promise<Stage>> =>
  async (dispatch, getState) => {
    const beginning = begun ?? dispatch(begin(isUpdateSeen));
    begun = undefined;
    const { isOutdated, online, updateFound, signedIn, link, comesFirst, loading } = await beginning;

    if (!signedIn && !online) return { shows: "offline" };
    const follow = async (asked: Link | undefined) => {
      if (!asked) return false;
      launchLinkFollowed();
      return dispatch(followLink(asked, { isSignedIn: signedIn }));
    };
    const update = await (loading
      ? Promise.race([updateFound, loading])
      : within(secondsForRelease, updateFound));
    if (update && isThere()) return { shows: "update", update };
    if (comesFirst && (await within(secondsForLink, follow(link)))) return spinner;

    if (signedIn) {
      await (loading ?? dispatch(loadProject()));
      await dispatch(applyLanguage());
      if (isOutdated()) return spinner;
      await deviceStorage.write("DataLoaded", { DataLoaded: true });
      const route = firstScreen(getState(), await dispatch(introSeen()));
      if (isThere()) open(route, redirectTo);
      // The slides of a new user come before any conversation.
      if (link?.asksFor === "channel" && route !== "DrawerNavigator") return spinner;
    } else if (isThere()) dispatch(welcome());

    if (!comesFirst) await follow(link);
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
