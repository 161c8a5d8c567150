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
import { links } from "./platform/links";
import { AppNavigator, type Opening, startAhead, throughStartUp } from "./shell";
import { createStore } from "./store";

launchScreen.keep();
links.keep();
initBugsnag();
loadFonts();
const { store, persistor } = createStore({
  after: forgetEarlierInstallation(),
  onSaveFailure: () => showToast(Strings.APP_NOTICES.STORAGE_FULL, { long: true }),
});

const Gallery = lazy(() => import("./gallery"));
const gallery = askedGallery();

let opening = persistor.restored.then(() =>
  gallery === null ? store.dispatch(startAhead()) : throughStartUp,
);

/** The app with its providers. Renders nothing until the first route is known. */
export function App() {
  const [opensWith, setOpening] = useState<Opening>();
  useEffect(() => {
    opening.then(setOpening);
    // Android can remount the app while its JavaScript is still running.
    opening = Promise.resolve(throughStartUp);
  }, []);
  useEffect(() => {
    if (opensWith) launchScreen.hide();
  }, [opensWith]);

  if (!opensWith) return null;
  return (
    <Provider store={store}>
      <SafeAreaProvider initialMetrics={SafeAreaProviderCompat.initialMetrics}>
        <StatusBar style="dark" />
        <KitProvider>
          <View style={styles.screen}>
            {gallery === null ? (
              <AppNavigator opening={opensWith} />
            ) : (
              <Suspense>
                <Gallery section={gallery} />
              </Suspense>
            )}
          </View>
        </KitProvider>
      </SafeAreaProvider>
    </Provider>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
