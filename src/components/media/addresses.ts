import { Config } from "../../core/Config";

/** Whether pictures and pages from this address may be shown: encrypted ones, or those of the app's own hosts. */
export function isShowable(address: string): boolean {
  const { protocol, href } = parse(address) ?? {};
  if (protocol === "https:") return true;
  const roots = Object.values(Config).map((root) => (typeof root === "string" ? parse(root) : undefined));
  return roots.some((root) => root && /^https?:$/.test(root.protocol) && isUnder(root.href, href ?? ""));
}

function parse(address: string): URL | undefined {
  try {
    return new URL(address);
  } catch {
    return undefined;
  }
}

const isUnder = (root: string, address: string) => address.startsWith(root.replace(/\/*$/, "/"));
