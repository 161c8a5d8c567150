import { NavigationContainer } from "@react-navigation/native";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { useEffect } from "react";
import { authorization, LoginScreen, logOut, WelcomeScreen } from "../accounts";
import { checkNetwork } from "../core/connectivity";
import { navigationRef } from "../core/navigation";
import { whenAccessIsLost } from "../core/session/lossOfAccess";
import { useAppDispatch } from "../core/state";
import { watchConnectivity } from "../platform/connectivity";
import { HomeScreen } from "./HomeScreen";
import { SplashScreen } from "./SplashScreen";

whenAccessIsLost(logOut);

const Stack = createNativeStackNavigator();

/** Lives as long as the app: the navigation tree and the listeners behind it. */
export function AppNavigator() {
  const dispatch = useAppDispatch();

  useEffect(() => watchConnectivity((record) => dispatch(checkNetwork(record))), [dispatch]);

  return (
    <NavigationContainer ref={navigationRef.container} onReady={() => dispatch(authorization())}>
      <Stack.Navigator initialRouteName="SplashScreen" screenOptions={{ headerShown: false }}>
        <Stack.Screen name="SplashScreen" component={SplashScreen} />
        <Stack.Screen name="WelcomeScreen" component={WelcomeScreen} />
        <Stack.Screen name="LoginScreen" component={LoginScreen} />
        <Stack.Screen name="DrawerNavigator" component={HomeScreen} />
      </Stack.Navigator>
    </NavigationContainer>
  );
}
