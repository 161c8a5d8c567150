import { NavigationContainer } from "@react-navigation/native";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { configureStore } from "@reduxjs/toolkit";
import { registerRootComponent } from "expo";
import { Text } from "react-native";
import { Provider, useSelector } from "react-redux";

const store = configureStore({ reducer: { greeting: () => "Hello" } });
const Stack = createNativeStackNavigator();

function HomeScreen() {
  return <Text>{useSelector((state: { greeting: string }) => state.greeting)}</Text>;
}

// One screen in the store and the navigation: what the start costs before the app adds anything.
registerRootComponent(() => (
  <Provider store={store}>
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="Home" component={HomeScreen} />
      </Stack.Navigator>
    </NavigationContainer>
  </Provider>
));
