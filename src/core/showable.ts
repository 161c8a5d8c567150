import { Config } from "./Config";

/** Whether the app may show this picture or page: HTTPS, or one of the app's own hosts. */
export function isShowable(address: string): boolean {
  const { protocol, href = "" } = parseAddress(address) ?? {};
  return protocol === "https:" || ownRoots().some((root) => href.startsWith(root.href.replace(/\/*$/, "/")));
}

/** Allowed origins for a web view. Links to others open outside the app. */
export const showableOrigins = () => ["https://*", ...new Set(ownRoots().map(({ origin }) => origin))];

const ownRoots = () =>
  Object.values(Config).flatMap((setting) => {
    const root = typeof setting === "string" ? parseAddress(setting) : undefined;
    return root && /^https?:$/.test(root.protocol) ? [root] : [];
  });

/** Undefined if the text isn't a URL. */
export function parseAddress(address: string): URL | undefined {
  try {
    return new URL(address);
  } catch {
    return undefined;
  }
}
