import { DefaultTheme, NavigationContainer } from "@react-navigation/native";
import { useEffect, useLayoutEffect, useState } from "react";
import { BackHandler } from "react-native";
import { authorization, isSigningOut } from "../accounts/data";
import { isCallShown } from "../calls/data";
import { Behind, Spinner } from "../components";
import Colors from "../components/Colors";
import { errorHandler } from "../core/messages";
import { navigationRef, ScreensCovered } from "../core/navigation";
import { isSignedIn } from "../core/session/authorization";
import type { Thunk } from "../core/state";
import { useAppDispatch, useAppSelector } from "../core/state";
import {
  isPosting,
  networkChanged,
  pushNotificationService,
  updatePreservedMessageText,
  watchForeground,
} from "../messaging/data";
import { watchConnectivity } from "../platform/connectivity";
import { links } from "../platform/links";
import { followLink } from "./links/followLink";
import { readLink } from "./links/readLink";
import { calls } from "./navigation/features";
import { RootStack } from "./navigation/RootStack";
import { isUpdateForced } from "./startUp/release";
import type { Opening } from "./startUp/startUp";

const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: Colors.WHITE } };

/** Mounted for the lifetime of the app: the navigation tree and global listeners. */
export function AppNavigator({ opening }: { opening: Opening }) {
  const dispatch = useAppDispatch();
  const signingOut = useAppSelector(isSigningOut);
  const [isCovered, setCovered] = useState(false);

  // Back handlers run in reverse order. A layout effect registers this one first, so that it is the fallback after
  // those of navigation and screens.
  useLayoutEffect(() => {
    const back = BackHandler.addEventListener("hardwareBackPress", () => dispatch(pressedBack()));
    return () => back.remove();
  }, [dispatch]);

  useEffect(() => {
    const stopping = [
      watchConnectivity((record) => dispatch(networkChanged(record))),
      dispatch(watchForeground()),
      links.follow((address) => dispatch(linkArrived(address))),
    ];
    return () => {
      for (const stop of stopping) stop();
    };
  }, [dispatch]);

  return (
    <>
      <Behind covered={isCovered}>
        <NavigationContainer
          ref={navigationRef.container}
          onUnhandledAction={navigationRef.whenUnhandled}
          theme={theme}
          onReady={() => dispatch(ready(opening))}
        >
          <ScreensCovered value={isCovered}>
            <RootStack opensWith={opening.route} />
          </ScreensCovered>
        </NavigationContainer>
      </Behind>
      <Calls onCover={setCovered} />
      <Spinner animating={signingOut} />
    </>
  );
}

const ready =
  ({ afterwards }: Opening): Thunk =>
  (dispatch) => {
    // Restores the drafts of all conversations before the user can type.
    dispatch(updatePreservedMessageText());
    dispatch(authorization());
    dispatch(pushNotificationService());
    if (afterwards) dispatch(afterwards);
  };

/** The calling code is loaded when the first call begins. */
function Calls(props: { onCover: (isCovered: boolean) => void }) {
  const CallLayer = useAppSelector(isCallShown) ? calls().CallLayer : null;
  return CallLayer && <CallLayer {...props} />;
}

/** Called only if there is no screen to go back to: closes the open dialog and keeps the app running. */
const pressedBack = (): Thunk<boolean> => (dispatch, getState) => {
  const state = getState();
  if (state.profile.fetching || state.uploadAttachments.fetching || isPosting(state)) return false;
  dispatch(errorHandler());
  return true;
};

/** Deep links that arrive while the app is running. The link of a cold start is followed after loading. */
const linkArrived =
  (address: string): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    // Nothing leads past the dialog of a forced update.
    if (navigationRef.currentRoute()?.name === "SplashScreen" && isUpdateForced(getState())) return;
    const signedIn = await isSignedIn();
    const link = readLink(address, signedIn);
    if (link) await dispatch(followLink(link, { isSignedIn: signedIn }));
  };
