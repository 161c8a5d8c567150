import { spawn } from "node:child_process";

const openers: Partial<Record<NodeJS.Platform, string[]>> = {
  darwin: ["open"],
  win32: ["cmd", "/c", "start", ""],
  linux: ["xdg-open"],
};

/** Opens the page in the default browser. Does nothing without a desktop, for example over SSH. */
export function openBrowser(url: string): void {
  const [command, ...arguments_] = openers[process.platform] ?? [];
  const hasDesktop = process.platform !== "linux" || process.env.DISPLAY || process.env.WAYLAND_DISPLAY;
  if (!command || !hasDesktop || !process.stdout.isTTY) return;
  spawn(command, [...arguments_, url], { stdio: "ignore", detached: true })
    .on("error", () => undefined)
    .unref();
}
