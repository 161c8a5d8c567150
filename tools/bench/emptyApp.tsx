import { NavigationContainer } from "@react-navigation/native";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { configureStore } from "@reduxjs/toolkit";
import { registerRootComponent } from "expo";
import { Text } from "react-native";
import { GestureHandlerRootView } from "react-native-gesture-handler";
import { KeyboardProvider } from "react-native-keyboard-controller";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { Provider, useSelector } from "react-redux";

const store = configureStore({ reducer: { greeting: () => "Hello" } });
const Stack = createNativeStackNavigator();

function HomeScreen() {
  return <Text>{useSelector((state: { greeting: string }) => state.greeting)}</Text>;
}

// One screen in the frame that the app's libraries ask for: what the start costs before the app adds anything.
registerRootComponent(() => (
  <Provider store={store}>
    <SafeAreaProvider>
      <GestureHandlerRootView>
        <KeyboardProvider>
          <NavigationContainer>
            <Stack.Navigator>
              <Stack.Screen name="Home" component={HomeScreen} />
            </Stack.Navigator>
          </NavigationContainer>
        </KeyboardProvider>
      </GestureHandlerRootView>
    </SafeAreaProvider>
  </Provider>
));
