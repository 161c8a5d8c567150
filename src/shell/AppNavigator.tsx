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
import type { Opening } from "./startUp/startUp";

const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: Colors.WHITE } };

/** Lives as long as the app: the navigation tree and the listeners behind it. */
export function AppNavigator({ opening }: { opening: Opening }) {
  const dispatch = useAppDispatch();
  const signingOut = useAppSelector(isSigningOut);
  const [isCovered, setCovered] = useState(false);

  // The listener added first is asked last: navigation and screens, which add theirs in effects, come before it.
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
    // What stood half-written in the conversations, before anybody writes on.
    dispatch(updatePreservedMessageText());
    dispatch(authorization());
    dispatch(pushNotificationService());
    if (afterwards) dispatch(afterwards);
  };

/** Read when the first call begins. */
function Calls(props: { onCover: (isCovered: boolean) => void }) {
  const CallLayer = useAppSelector(isCallShown) ? calls().CallLayer : null;
  return CallLayer && <CallLayer {...props} />;
}

/** Reached only where nothing is left to go back to: closes the message, and keeps the app open. */
const pressedBack = (): Thunk<boolean> => (dispatch, getState) => {
  const state = getState();
  if (state.profile.fetching || state.uploadAttachments.fetching || isPosting(state)) return false;
  dispatch(errorHandler());
  return true;
};

/** A link that arrives while the app runs. The one that launched it is followed when everything is loaded. */
const linkArrived =
  (address: string): Thunk<Promise<void>> =>
  async (dispatch) => {
    const signedIn = await isSignedIn();
    const link = readLink(address, signedIn);
    if (link) await dispatch(followLink(link, { isSignedIn: signedIn }));
  };
