import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from "@react-navigation/native-stack";
import { returning } from "../../core/navigation";
import { ScreenHeader } from "../headers/ScreenHeader";
import { guardedScreen } from "./guardedScreen";
import { rootRoutes } from "./rootRoutes";
import type { Route } from "./route";

const Stack = createNativeStackNavigator();

const optionsOf = ({
  header: build,
  headersInside,
  still,
  holdsBack,
}: Route): NativeStackNavigationOptions => ({
  headerShown: build !== undefined,
  header: ({ route: { params }, navigation }) =>
    build && <ScreenHeader build={build} params={params} navigation={navigation} />,
  // Status bar icons: light on the dark headers, dark on screens without a header, which are white at the top.
  statusBarStyle: build || headersInside ? "light" : "dark",
  animation: still ? "none" : "default",
  gestureEnabled: !holdsBack,
});

const routes = Object.entries<Route>(rootRoutes).map(([name, route]) => (
  <Stack.Screen key={name} name={name} getComponent={route.screen} options={optionsOf(route)} />
));

export const RootStack = ({ opensWith }: { opensWith: string }) => (
  <Stack.Navigator initialRouteName={opensWith} UNSTABLE_router={returning} screenLayout={guardedScreen}>
    {routes}
  </Stack.Navigator>
);
