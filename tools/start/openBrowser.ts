import { spawn } from "node:child_process";

const openers: Partial<Record<NodeJS.Platform, string[]>> = {
  darwin: ["open"],
  win32: ["cmd", "/c", "start", ""],
  linux: ["xdg-open"],
};

/** Shows the page to somebody who sits before this machine; does nothing where there is no desktop. */
export function openBrowser(url: string): void {
  const [command, ...arguments_] = openers[process.platform] ?? [];
  const hasDesktop = process.platform !== "linux" || process.env.DISPLAY || process.env.WAYLAND_DISPLAY;
  if (!command || !hasDesktop || !process.stdout.isTTY) return;
  spawn(command, [...arguments_, url], { stdio: "ignore", detached: true })
    .on("error", () => undefined)
    .unref();
}
