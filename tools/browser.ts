import { spawnSync } from "node:child_process";
import { existsSync } from "node:fs";
import { delimiter, join } from "node:path";

// Headless shell first: it is twice as fast as a full browser.
const commands = [
  "chromium-headless-shell",
  "chromium",
  "chromium-browser",
  "google-chrome",
  "google-chrome-stable",
  "microsoft-edge",
];

const elsewhere: Partial<Record<NodeJS.Platform, string[]>> = {
  darwin: [
    "/Applications/Google Chrome.app/Contents/MacOS/Google Chrome",
    "/Applications/Chromium.app/Contents/MacOS/Chromium",
    "/Applications/Microsoft Edge.app/Contents/MacOS/Microsoft Edge",
  ],
  win32: [process.env.PROGRAMFILES, process.env["PROGRAMFILES(X86)"], process.env.LOCALAPPDATA].flatMap(
    (root) =>
      root
        ? [
            join(root, "Google/Chrome/Application/chrome.exe"),
            join(root, "Microsoft/Edge/Application/msedge.exe"),
          ]
        : [],
  ),
};

/** Chromium, Chrome or Edge on this machine. The environment variable BROWSER_PATH overrides it. */
function installedBrowser(): string | undefined {
  const folders: string[] = (process.env.PATH ?? "").split(delimiter);
  const onPath = commands.flatMap((command) => folders.map((folder) => join(folder, command)));
  return process.env.BROWSER_PATH ?? [...onPath, ...(elsewhere[process.platform] ?? [])].find(existsSync);
}

/** Finds a browser, or installs Debian's Chromium if permitted. Otherwise the error explains what to install. */
export function ensureBrowser(): string {
  if (!installedBrowser() && process.getuid?.() === 0 && existsSync("/etc/debian_version"))
    installDebianBrowser();
  const browser = installedBrowser();
  if (browser) return browser;
  throw new Error(
    "No browser found. Install Chromium, Google Chrome or Microsoft Edge, or set BROWSER_PATH to the program.",
  );
}

function installDebianBrowser() {
  const aptGet = (...command: string[]) =>
    spawnSync("apt-get", command, { env: { ...process.env, DEBIAN_FRONTEND: "noninteractive" } }).status ===
    0;
  const install = (browser: string) =>
    aptGet("install", "-y", "--no-install-recommends", browser, "fonts-noto-color-emoji");
  aptGet("update");
  if (!install("chromium-headless-shell")) install("chromium");
}
