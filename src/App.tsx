import { SafeAreaProviderCompat } from "@react-navigation/elements";
import { StatusBar } from "expo-status-bar";
import { lazy, Suspense, useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { Provider } from "react-redux";
import { KitProvider } from "./components";
import { askedGallery } from "./components/gallery/asked";
import { initBugsnag } from "./core/crashReports";
import { showToast } from "./core/messages";
import { forgetEarlierInstallation } from "./core/storage";
import { Strings } from "./core/texts";
import { loadFonts } from "./platform/fonts";
import { launchScreen } from "./platform/launchScreen";
import { AppNavigator, startAhead } from "./shell";
import { createStore } from "./store";

launchScreen.keep();
initBugsnag();
loadFonts();
const { store, persistor } = createStore({
  after: forgetEarlierInstallation(),
  onSaveFailure: () => showToast(Strings.APP_NOTICES.STORAGE_FULL, { long: true }),
});

const Gallery = lazy(() => import("./gallery"));
const gallery = askedGallery();

let isRestored = false;
persistor.restored.then(() => {
  isRestored = true;
  if (gallery === null) store.dispatch(startAhead());
});

/** The app in its providers. Nothing is drawn until the saved part of the store is back. */
export function App() {
  const [restored, setRestored] = useState(isRestored);
  useEffect(() => {
    persistor.restored.then(() => setRestored(true));
  }, []);
  useEffect(() => {
    if (restored) launchScreen.hide();
  }, [restored]);

  return (
    <Provider store={store}>
      <SafeAreaProvider initialMetrics={SafeAreaProviderCompat.initialMetrics}>
        <StatusBar style="dark" />
        <KitProvider>
          <View style={styles.screen}>
            {restored &&
              (gallery === null ? (
                <AppNavigator />
              ) : (
                <Suspense>
                  <Gallery section={gallery} />
                </Suspense>
              ))}
          </View>
        </KitProvider>
      </SafeAreaProvider>
    </Provider>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
