/*
 * Shows a single text from a Redux store inside a drawer navigator, which is itself inside a stack
 * navigator. tools/bench/build.ts bundles it as the entry file of the empty app.
 */
import { createDrawerNavigator } from "@react-navigation/drawer";
import { NavigationContainer } from "@react-navigation/native";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { configureStore } from "@reduxjs/toolkit";
import { registerRootComponent } from "expo";
import { Text } from "react-native";
import { Provider, useSelector } from "react-redux";

/**
 * The reducer ignores state and action, so the greeting stays the same whatever is dispatched.
 */
const store = configureStore({ reducer: { greeting: () => "Hello" } });
const Stack = createNativeStackNavigator();
const Drawer = createDrawerNavigator();

function HomeScreen() {
  return <Text>{useSelector((state: { greeting: string }) => state.greeting)}</Text>;
}

/**
 * The drawer has no content, so the navigator's own cost remains but no menu is drawn.
 */
const DrawerNavigator = () => (
  <Drawer.Navigator drawerContent={() => null}>
    <Drawer.Screen name="Home" component={HomeScreen} />
  </Drawer.Navigator>
);

// Baseline: the framework's own start time, with the store and navigators but a single screen.
registerRootComponent(() => (
  <Provider store={store}>
    <NavigationContainer>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="DrawerNavigator" component={DrawerNavigator} />
      </Stack.Navigator>
    </NavigationContainer>
  </Provider>
));
