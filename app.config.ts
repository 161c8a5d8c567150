import type { ExpoConfig } from "expo/config";
import {
  AndroidConfig,
  type ConfigPlugin,
  withAndroidManifest,
  withGradleProperties,
  withMainActivity,
} from "expo/config-plugins";

// Without one of these, a production build would look for the service on the phone itself.
const needed = {
  EXPO_PUBLIC_BASE_URL: "https://…/",
  EXPO_PUBLIC_SOCKET_BASE_URL: "wss://…/socket",
  EXPO_PUBLIC_ATTACHMENT_URL: "https://…",
  EXPO_PUBLIC_IMAGE_SERVER_CDN: "https://…/",
  EXPO_PUBLIC_TAVORA_ASSETS_URL: "https://…",
  EXPO_PUBLIC_POLICY_URL: "https://…/",
  EXPO_PUBLIC_WEB_CLIENT_URL: "https://…/",
  EXPO_PUBLIC_PDF_VIEWER_URL: "https://…",
  EXPO_PUBLIC_SEARCH_APP_ID: "…",
  EXPO_PUBLIC_SEARCH_KEY: "…",
  EXPO_PUBLIC_SUPPORT_EMAIL: "…",
};
if (process.env.NODE_ENV === "production" && !process.env.EXPO_PUBLIC_LOCAL_SERVICE) {
  const unfit = Object.entries(needed).filter(([name, form]) => {
    const [start = "", end = ""] = form.split("…");
    const value = process.env[name];
    return !value?.startsWith(start) || !value.endsWith(end);
  });
  if (unfit.length > 0) {
    throw new Error(`These settings of a deployment are missing or have another form; README.md explains them:
${unfit.map(([name, form]) => `  ${name}=${form}`).join("\n")}
A build for tests sets EXPO_PUBLIC_LOCAL_SERVICE=http://localhost:4000 instead.`);
  }
}

/** The background of the app's icon. */
const navy = "#054B6C";

const pictures = "The app uses your photos so that you can share pictures and choose a profile picture.";
const savedPictures = "The app adds pictures to your photos when you save them, such as your certificates.";
const camera = "The app uses your camera for pictures that you share and for video calls.";
const microphone = "The app uses your microphone for video calls.";

const face = (file: string) => `./node_modules/@expo-google-fonts/open-sans/${file}.ttf`;
/** Embedded in the build, so that the first screen has its fonts at once. Styles refer to them by these names. */
const fonts: { fontFamily: string; fontDefinitions: { weight: number; style?: "italic"; path: string }[] }[] =
  [
    {
      fontFamily: "OpenSans-Regular",
      fontDefinitions: [{ weight: 400, path: face("400Regular/OpenSans_400Regular") }],
    },
    {
      fontFamily: "OpenSans-Italic",
      // A font family of its own, as it has no upright style.
      fontDefinitions: [{ weight: 400, path: face("400Regular_Italic/OpenSans_400Regular_Italic") }],
    },
    {
      fontFamily: "OpenSans-SemiBold",
      fontDefinitions: [{ weight: 600, path: face("600SemiBold/OpenSans_600SemiBold") }],
    },
    {
      fontFamily: "OpenSans-Bold",
      fontDefinitions: [
        { weight: 700, path: face("700Bold/OpenSans_700Bold") },
        { weight: 700, style: "italic", path: face("700Bold_Italic/OpenSans_700Bold_Italic") },
      ],
    },
  ];

// Universal links and app links: links of the service's site open the app on phones that have verified it.
const site = process.env.EXPO_PUBLIC_LINK_HOST;
const linked = ["invitations", "passwords", "emails", "phone_numbers", "channels", "sign-in"];
const links = site
  ? [...linked.map((kind) => ({ pathPrefix: `/${kind}` })), { path: "/" }].map((place) => ({
      scheme: "https",
      host: site,
      ...place,
    }))
  : [];

const config: ExpoConfig = {
  name: "TavoraCommunities",
  slug: "tavora-communities",
  version: "1.0.0",
  scheme: "tavoraapp",
  orientation: "portrait",
  // The app has no dark mode: in automatic mode, phones would put white system icons on its white screens.
  userInterfaceStyle: "light",
  platforms: ["ios", "android", "web"],
  icon: "./src/assets/icon.png",
  ios: {
    bundleIdentifier: process.env.APP_ID_IOS ?? "org.tavora.communities",
    supportsTablet: true,
    associatedDomains: site ? [`applinks:${site}`] : undefined,
    // File sharing shows saved certificates in the Files app. Background audio keeps calls audible while the user looks
    // at another app. The photo text is needed for "Save Image" in the share sheet: without it, iOS terminates the app.
    infoPlist: {
      UIFileSharingEnabled: true,
      LSSupportsOpeningDocumentsInPlace: true,
      UIBackgroundModes: ["audio"],
      NSPhotoLibraryAddUsageDescription: savedPictures,
      NSBluetoothAlwaysUsageDescription: "The app uses Bluetooth for headsets in video calls.",
    },
  },
  android: {
    package: process.env.APP_ID_ANDROID ?? "org.tavora.communities",
    intentFilters: site
      ? [{ action: "VIEW", autoVerify: true, category: ["BROWSABLE", "DEFAULT"], data: links }]
      : undefined,
    // From the project template. Drawing over other apps is only needed for development.
    blockedPermissions: [
      "android.permission.SYSTEM_ALERT_WINDOW",
      // Calls share the camera, never the screen.
      "android.permission.FOREGROUND_SERVICE_MEDIA_PROJECTION",
      "android.permission.PROJECT_MEDIA",
    ],
    adaptiveIcon: { foregroundImage: "./src/assets/adaptive_icon.png", backgroundColor: navy },
  },
  web: { output: "single", bundler: "metro" },
  plugins: [
    ["expo-splash-screen", { image: "./src/assets/splash.png", backgroundColor: "#ffffff" }],
    ["expo-secure-store", { configureAndroidBackup: true, faceIDPermission: false }],
    [
      "expo-image-picker",
      { photosPermission: pictures, cameraPermission: camera, microphonePermission: microphone },
    ],
    [
      "expo-font",
      {
        android: { fonts },
        ios: { fonts: fonts.flatMap(({ fontDefinitions }) => fontDefinitions.map(({ path }) => path)) },
      },
    ],
    [
      "expo-notifications",
      // Notifications that arrive while the app is closed are shown by Android itself, in the channel created by the
      // app.
      { icon: "./src/assets/notification_icon.png", color: navy, defaultChannel: "messages" },
    ],
  ],
};

/**
 * Both call libraries are older than the Android Gradle plugin that React Native uses. These are the plugin's own
 * compatibility flags, which its next version removes; the template's `android.builtInKotlin` and `android.newDsl` are
 * two more.
 */
const gradleProperties = {
  // Twilio's library uses 'proguard-android.txt', which the plugin rejects, and a 'proguard-rules.pro' that is missing.
  "android.r8.proguardAndroidTxt.disallowed": "false",
  "android.proguard.failOnMissingFiles": "false",
  // Zoom's library consists of five archives with the same package name.
  "android.uniquePackageNames": "false",
  // Android 9, the minimum for Zoom's library.
  "android.minSdkVersion": "28",
  // The default limit of AsyncStorage on Android is 6 MB, which a few years of conversations would fill.
  AsyncStorage_db_size_in_MB: "100",
};
const withBuildProperties: ConfigPlugin = (app) =>
  withGradleProperties(app, (android) => {
    for (const [name, value] of Object.entries(gradleProperties))
      AndroidConfig.BuildProperties.updateAndroidBuildProperty(android.modResults, name, value);
    return android;
  });

/** On phones in Arabic or Urdu, Android would mirror the layout, although all of the app's texts are left-to-right. */
const withoutMirroring: ConfigPlugin = (app) =>
  withAndroidManifest(app, (android) => {
    AndroidConfig.Manifest.ensureToolsAvailable(android.modResults);
    Object.assign(AndroidConfig.Manifest.getMainApplicationOrThrow(android.modResults).$, {
      "android:supportsRtl": "false",
      // Overrides the manifests of libraries, which would otherwise win or stop the build.
      "tools:replace": "android:supportsRtl,android:allowBackup",
    });
    return android;
  });

/**
 * When Android restores an app that it has terminated, it passes the original intent again: a deep link or a
 * notification that was followed long ago. The new intent arrives too early for the app's JavaScript, which asks for it
 * later, so the native code keeps the latest one.
 */
const withLatestLink: ConfigPlugin = (app) =>
  withMainActivity(app, (android) => {
    const start = "  override fun onCreate(savedInstanceState: Bundle?) {";
    const latest = `  override fun onNewIntent(intent: android.content.Intent) {
    super.onNewIntent(intent)
    setIntent(intent)
  }

`;
    const forget = `
    val isFromHistory = (intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (savedInstanceState != null || isFromHistory) setIntent(android.content.Intent())`;
    const { contents } = android.modResults;
    if (!contents.includes(start)) throw new Error(`MainActivity lacks "${start}"`);
    // Makes the change idempotent, as the native project may have been generated before.
    const original = contents.replace(latest, "").replace(forget, "");
    android.modResults.contents = original.replace(start, latest + start + forget);
    return android;
  });

export default withLatestLink(withoutMirroring(withBuildProperties(config)));
