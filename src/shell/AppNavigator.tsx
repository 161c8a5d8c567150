import { DefaultTheme, NavigationContainer } from "@react-navigation/native";
import { useEffect } from "react";
import { authorization, logOut } from "../accounts/data";
import Colors from "../components/Colors";
import { checkNetwork } from "../core/connectivity";
import { navigationRef } from "../core/navigation";
import { whenAccessIsLost } from "../core/session/lossOfAccess";
import { useAppDispatch } from "../core/state";
import { watchConnectivity } from "../platform/connectivity";
import { RootStack } from "./navigation/RootStack";

whenAccessIsLost(logOut);

const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: Colors.WHITE } };

/** Lives as long as the app: the navigation tree and the listeners behind it. */
export function AppNavigator() {
  const dispatch = useAppDispatch();

  useEffect(() => watchConnectivity((record) => dispatch(checkNetwork(record))), [dispatch]);

  return (
    <NavigationContainer
      ref={navigationRef.container}
      theme={theme}
      onReady={() => dispatch(authorization())}
    >
      <RootStack />
    </NavigationContainer>
  );
}
