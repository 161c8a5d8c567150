// What an app learns about its phone and its own installation, and where it logs.
import { nothing, phone } from "./host.ts";
import { constants, type Fake, idle } from "./modules.ts";

/**
 * React Native's log levels: 2 is a warning and 3 an error. Lower ones aren't passed to the phone.
 */
const [warning, error] = [2, 3];
function nativeLoggingHook(text: string, level: number) {
  if (level >= warning) phone.tell("complain", level >= error ? "error" : "warning", text);
}

/**
 * These methods answer through a callback and not by a return value. Without a call of `done`, the
 * app would wait for its answer without end.
 */
const switchedOff = (done: (isOn: boolean) => void) => done(false);
const accessibility = {
  getCurrentReduceMotionState: switchedOff,
  getCurrentVoiceOverState: switchedOff,
  isReduceMotionEnabled: switchedOff,
  isTouchExplorationEnabled: switchedOff,
};

/**
 * Builds the answers from the launch options, so one launch describes one phone. Modules whose
 * names differ between the platforms are registered under the name for this platform, and for the
 * rest both platforms get the same values, even where just one of them reads a constant.
 */
export const system: Fake = ({ platform, width, height, fontScale, insets, link }) => {
  const ios = platform === "ios";
  // Serves as both window and screen, so the app sees itself as filling the whole display. Width
  // and height are in layout points, with three pixels to each.
  const screen = { width, height, scale: 3, fontScale };
  // Grows with `loadAsync` and starts empty at each launch.
  const fonts: string[] = [];
  return {
    globals: {
      HermesInternal: { hasPromise: () => true },
      RN$Bridgeless: true,
      RN$registerCallableModule: nothing,
      nativeLoggingHook,
    },
    modules: {
      PlatformConstants: constants({
        Version: 35,
        osVersion: "18.0",
        systemName: "iOS",
        interfaceIdiom: "phone",
        isTesting: false,
        reactNativeVersion: { major: 0, minor: 88, patch: 2 },
      }),
      DeviceInfo: constants({ Dimensions: { window: screen, screen }, isEdgeToEdge: true }),
      SourceCode: constants({
        scriptURL: ios ? "file:///app/main.jsbundle" : "assets://index.android.bundle",
      }),
      AppState: {
        ...constants({ initialAppState: "active" }),
        // Answers at once, inside the call, and the app counts as active at every moment.
        getCurrentAppState: (done: (state: object) => void) => done({ app_state: "active" }),
      },
      Appearance: { getColorScheme: () => "light" },
      I18nManager: constants({ isRTL: false, doLeftAndRightSwapInRTL: true }),
      StatusBarManager: constants({ HEIGHT: insets.top }),
      ExceptionsManager: {
        // Errors that aren't fatal are dropped here, without a complaint to the phone.
        reportException({ isFatal, message }: { isFatal: boolean; message: string }) {
          if (isFatal) phone.tell("complain", "fatal", message);
        },
      },
      [ios ? "LinkingManager" : "IntentAndroid"]: {
        // The link that the app was opened with, or null when it was started without one.
        getInitialURL: async () => link ?? null,
        openURL: async () => true,
        // Claims that every URL can be opened, so the app goes on to `openURL`, which succeeds
        // without opening anything.
        canOpenURL: async () => true,
        openSettings: async () => true,
      },
      [ios ? "AccessibilityManager" : "AccessibilityInfo"]: accessibility,
      ...(ios && { SettingsManager: constants({ settings: {} }) }),
      ...idle(
        "Clipboard",
        "DeviceEventManager",
        "DevMenu",
        "DevSettings",
        "LogBox",
        "SoundManager",
        "Vibration",
      ),
      ...idle("NativeReactNativeFeatureFlagsCxx"),
    },
    expoModules: {
      ExponentConstants: { manifest: { scheme: "tavoraapp" }, executionEnvironment: "bare" },
      ExpoApplication: { nativeApplicationVersion: "1.0.0" },
      ExpoAsset: { downloadAsync: async (_: string, hash: string) => `file:///cache/${hash}` },
      ExpoFontLoader: {
        // Returns the shared array itself, so a font shows up here as soon as its loading was
        // asked for.
        getLoadedFonts: () => fonts,
        // `void` makes the promise resolve to undefined, not to the new length that `push`
        // returns. The font's file isn't read.
        loadAsync: async (name: string) => void fonts.push(name),
      },
      ...idle("ExpoFontUtils", "ExpoKeepAwake", "ExpoSplashScreen", "ExpoStatusBar"),
    },
  };
};
