import type { ExpoConfig } from "expo/config";
import {
  AndroidConfig,
  type ConfigPlugin,
  withAndroidManifest,
  withGradleProperties,
  withMainActivity,
} from "expo/config-plugins";

// Without one of these, a deployment's app would look for the service on the phone itself.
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

/** The ground of the service's mark. */
const navy = "#054B6C";

const pictures = "The app uses your photos so that you can share pictures and choose a profile picture.";
const savedPictures = "The app adds pictures to your photos when you save them, such as your certificates.";
const camera = "The app uses your camera for pictures that you share and for video calls.";
const microphone = "The app uses your microphone for video calls.";

const face = (file: string) => `./node_modules/@expo-google-fonts/open-sans/${file}.ttf`;
/** Built in, so that the first screen has its letters at once. Styles ask for them by these names. */
const fonts: { fontFamily: string; fontDefinitions: { weight: number; style?: "italic"; path: string }[] }[] =
  [
    {
      fontFamily: "OpenSans-Regular",
      fontDefinitions: [{ weight: 400, path: face("400Regular/OpenSans_400Regular") }],
    },
    {
      fontFamily: "OpenSans-Italic",
      // A family of its own: nobody asks it for upright letters.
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

// Links of the service's site open the app on phones that it is verified for.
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
  // Its screens are white: a phone in dark mode would put white signs on them.
  userInterfaceStyle: "light",
  platforms: ["ios", "android", "web"],
  icon: "./src/assets/icon.png",
  ios: {
    bundleIdentifier: process.env.APP_ID_IOS ?? "org.tavora.communities",
    supportsTablet: true,
    associatedDomains: site ? [`applinks:${site}`] : undefined,
    // Saved certificates lie in the app's documents: this shows them in the Files app.
    // Calls are heard while the user looks at another app.
    // A shared certificate can be saved to the photos: without a text for it, iOS ends the app at "Save Image".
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
    // The project's template asks to draw over other apps, which only development needs.
    blockedPermissions: [
      "android.permission.SYSTEM_ALERT_WINDOW",
      // Calls show the camera, never the screen.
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
      // What arrives while the app is closed is shown by the phone itself, in the channel that the app has made.
      { icon: "./src/assets/notification_icon.png", color: navy, defaultChannel: "messages" },
    ],
  ],
};

/**
 * Both call libraries are older than the Android Gradle plugin that React Native brings. These are its own ways out for
 * them, which its next version drops; the template's `android.builtInKotlin` and `android.newDsl` are two more.
 */
const gradleProperties = {
  // Twilio's library shrinks by 'proguard-android.txt', which is refused, and by a 'proguard-rules.pro' that it lacks.
  "android.r8.proguardAndroidTxt.disallowed": "false",
  "android.proguard.failOnMissingFiles": "false",
  // Zoom's library comes in five archives that may share a name.
  "android.uniquePackageNames": "false",
  // Android 9, the oldest that Zoom's library can be built for.
  "android.minSdkVersion": "28",
  // Android gives the plain storage 6 MB by itself: a few years of conversations would fill it.
  AsyncStorage_db_size_in_MB: "100",
};
const withBuildProperties: ConfigPlugin = (app) =>
  withGradleProperties(app, (android) => {
    for (const [name, value] of Object.entries(gradleProperties))
      AndroidConfig.BuildProperties.updateAndroidBuildProperty(android.modResults, name, value);
    return android;
  });

/** On phones in Arabic or Urdu, Android would mirror an app whose texts all run from the left. */
const withoutMirroring: ConfigPlugin = (app) =>
  withAndroidManifest(app, (android) => {
    AndroidConfig.Manifest.ensureToolsAvailable(android.modResults);
    Object.assign(AndroidConfig.Manifest.getMainApplicationOrThrow(android.modResults).$, {
      "android:supportsRtl": "false",
      // A library's manifest that says otherwise would win, or stop the build.
      "tools:replace": "android:supportsRtl,android:allowBackup",
    });
    return android;
  });

/**
 * An app that Android has ended and brings back is given what once opened it, be it long followed: a link, or a pressed
 * notification. What opens it now comes next, too early for the app's own code, which asks for it later.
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
    // The project may have been generated before.
    const original = contents.replace(latest, "").replace(forget, "");
    android.modResults.contents = original.replace(start, latest + start + forget);
    return android;
  });

export default withLatestLink(withoutMirroring(withBuildProperties(config)));
