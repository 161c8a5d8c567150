import { Config } from "./Config";

/** Whether pictures and pages from this address may be shown: encrypted ones, or those of the app's own hosts. */
export function isShowable(address: string): boolean {
  const { protocol, href = "" } = parseAddress(address) ?? {};
  return protocol === "https:" || ownRoots().some((root) => href.startsWith(root.href.replace(/\/*$/, "/")));
}

/** What a page may lead to, as a web view takes it. Everything else opens outside the app. */
export const showableOrigins = () => ["https://*", ...new Set(ownRoots().map(({ origin }) => origin))];

const ownRoots = () =>
  Object.values(Config).flatMap((setting) => {
    const root = typeof setting === "string" ? parseAddress(setting) : undefined;
    return root && /^https?:$/.test(root.protocol) ? [root] : [];
  });

/** Nothing for what is no address. */
export function parseAddress(address: string): URL | undefined {
  try {
    return new URL(address);
  } catch {
    return undefined;
  }
}
