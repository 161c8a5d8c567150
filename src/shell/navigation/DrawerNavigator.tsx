import { createDrawerNavigator, type DrawerNavigationOptions } from "@react-navigation/drawer";
import { FailedView, Guard, Later } from "../../components";
import Colors from "../../components/Colors";
import { returning } from "../../core/navigation";
import { Strings } from "../../core/texts";
import { SideMenu } from "../drawer/SideMenu";
import { ScreenHeader } from "../headers/ScreenHeader";
import { drawerRoutes } from "./drawerRoutes";
import { guardedScreen } from "./guardedScreen";
import type { Route } from "./route";

const Drawer = createDrawerNavigator();

// Stable reference: a new object would render all screens' containers on each navigation.
const drawerStyle = { width: 270, backgroundColor: Colors.LOGO };

// No `freezeOnBlur`: with two frozen screens React 19.3 retries rendering in an endless loop.
const everywhere = (): DrawerNavigationOptions => ({
  drawerType: "front",
  drawerStyle,
  overlayColor: Colors.DRAWER_OVERLAY,
  overlayAccessibilityLabel: Strings.APP_NOTICES.SPOKEN.CLOSE,
});

const optionsOf = ({ header: build }: Route): DrawerNavigationOptions => ({
  header: ({ route: { params }, navigation }) =>
    build && <ScreenHeader build={build} params={params} navigation={navigation} />,
});

const routes = Object.entries<Route>(drawerRoutes).map(([name, route]) => (
  <Drawer.Screen key={name} name={name} getComponent={route.screen} options={optionsOf(route)} />
));

export const DrawerNavigator = () => (
  <Drawer.Navigator
    initialRouteName="LandingPage"
    backBehavior="initialRoute"
    UNSTABLE_router={returning}
    screenLayout={guardedScreen}
    screenOptions={everywhere}
    drawerContent={({ navigation, state }) => (
      <Guard instead={(tryAgain) => <FailedView onRetry={tryAgain} />}>
        {/* Mounted after the first screen. */}
        <Later>{() => <SideMenu navigation={navigation} route={state.routes[state.index]?.name} />}</Later>
      </Guard>
    )}
  >
    {routes}
  </Drawer.Navigator>
);
