/*
 * Generates the Android and iOS projects in a throwaway folder and fails if any required native
 * setting is absent from the result. `needed` lists the expected texts by place, `settings`
 * gathers the real texts under the same keys, and `checkNativeProjects` compares the two. The
 * projects have to be generated first, because `settings` reads the folders which that step
 * creates. Matching is by plain substring, so spelling, quotes and spacing in `needed` must equal
 * the generated text.
 */
import { cp, mkdtemp, readFile, rm, symlink } from "node:fs/promises";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { projectFolder, run } from "./run.ts";

/** Native settings that only a phone or its build would miss: an upgrade could remove them unnoticed. */
const needed = {
  "Gradle's properties": [
    "android.r8.proguardAndroidTxt.disallowed=false",
    "android.proguard.failOnMissingFiles=false",
    "android.uniquePackageNames=false",
    "android.builtInKotlin=false",
    "android.newDsl=false",
    "android.minSdkVersion=28",
    "AsyncStorage_db_size_in_MB=100",
  ],
  "Android's manifests": [
    'android:supportsRtl="false"',
    'tools:replace="android:supportsRtl,android:allowBackup"',
    'android:scheme="tavoraapp"',
    '"android.permission.SYSTEM_ALERT_WINDOW" tools:node="remove"',
    ".CallService",
    ".ExpoFirebaseMessagingService",
    ...[
      "ACCESS_NETWORK_STATE",
      "CAMERA",
      "FOREGROUND_SERVICE",
      "FOREGROUND_SERVICE_MICROPHONE",
      "INTERNET",
      "MODIFY_AUDIO_SETTINGS",
      "POST_NOTIFICATIONS",
      "READ_EXTERNAL_STORAGE",
      "RECORD_AUDIO",
      "WRITE_EXTERNAL_STORAGE",
    ].map((permission) => `"android.permission.${permission}"`),
  ],
  "Android's modules": ["org.tavora.calls.StopZoomServiceModule", "new WebPagesPackage()"],
  "iOS's settings": [
    "NSBluetoothAlwaysUsageDescription",
    "NSCameraUsageDescription",
    "NSMicrophoneUsageDescription",
    "NSPhotoLibraryAddUsageDescription",
    "NSPhotoLibraryUsageDescription",
    "<string>audio</string>",
    "<string>tavoraapp</string>",
  ],
  "iOS's modules": ['"CallServiceModule"'],
};

/** All native settings as text, including those that libraries add during the build. */
async function settings(folder: string): Promise<Record<keyof typeof needed, string>> {
  const read = (...path: string[]) => readFile(join(folder, ...path), "utf8");
  const linked = (...question: string[]) => run("autolinking", [...question, "--json"], { cwd: folder });
  // The three questions don't depend on each other, so they run at the same time. One that fails
  // rejects the whole check.
  const [libraries, modules, modulesOfIos] = await Promise.all([
    linked("react-native-config", "--platform", "android"),
    linked("resolve", "--platform", "android"),
    linked("resolve", "--platform", "apple"),
  ]);
  // The pattern expects compact JSON, without a space after the colon:
  // `"sourceDir":"/lib/android"` leads to `/lib/android/src/main/AndroidManifest.xml`.
  const manifests = [...`${libraries}${modules}`.matchAll(/"sourceDir":"(.+?)"/g)].map(([, library = ""]) =>
    // Libraries without a manifest add no settings.
    readFile(join(library, "src/main/AndroidManifest.xml"), "utf8").catch(() => ""),
  );
  // The app's own files are read without a fallback: if one isn't where it is expected, the check
  // fails instead of comparing with an empty text.
  return {
    "Gradle's properties": await read("android/gradle.properties"),
    "Android's manifests": (
      await Promise.all([read("android/app/src/main/AndroidManifest.xml"), ...manifests])
    ).join(),
    "Android's modules": libraries + modules,
    "iOS's settings": await read("ios/TavoraCommunities/Info.plist"),
    "iOS's modules": modulesOfIos,
  };
}

/**
 * Generates the Android and iOS projects in a temporary folder outside of the source tree and checks their settings.
 */
export async function checkNativeProjects(): Promise<void> {
  const copy = await mkdtemp(join(tmpdir(), "native-projects-"));
  try {
    // Copies, not links: prebuild may rewrite package.json, and that must not reach the source
    // tree.
    for (const file of ["package.json", "app.config.ts", "react-native.config.js", "tsconfig.json"]) {
      await cp(join(projectFolder, file), join(copy, file));
    }
    // The type "junction" matters only on Windows, where such links need no special rights.
    for (const folder of ["src", "modules", "node_modules"]) {
      await symlink(join(projectFolder, folder), join(copy, folder), "junction");
    }
    // CI keeps Expo from asking questions, and no packages or pods are installed, since only the
    // generated text is of interest.
    await run("expo", ["prebuild", "--no-install"], { cwd: copy, env: { CI: "1" } });
    const found = await settings(copy);
    // Collects everything that is missing before failing, so that one run names it all, each with
    // its place.
    const missing = Object.entries(needed).flatMap(([place, texts]) =>
      texts
        .filter((text) => !found[place as keyof typeof needed].includes(text))
        .map((text) => `${place}: ${text}`),
    );
    if (missing.length > 0) throw new Error(`The generated projects lack\n${missing.join("\n")}`);
  } finally {
    // Runs after a failure too. Removing the links leaves the folders they point to untouched.
    await rm(copy, { recursive: true, force: true });
  }
}
