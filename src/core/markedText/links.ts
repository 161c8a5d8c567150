import { activityLinks } from "./activityLinks";
import { RichTextPatterns } from "./patterns";

/** Prefix of a recommended article's link, in the sender's language. */
const articleMark = /Read this article:|Darllen yr erthygl hon:/g;

const replaceWithLink = (address: string) => `href="${address}"`;

/** Converts "(label|<address>)" and "<address>" to `href="address"`. */
export function linkifyText(text: string): string {
  let done = 0;
  let linked = "";
  for (const { start, end, address } of activityLinks(text)) {
    linked += linkifyBareLinks(text.slice(done, start)) + replaceWithLink(address);
    done = end;
  }
  return addLinkProtocols(linked + linkifyBareLinks(text.slice(done)));
}

const linkifyBareLinks = (text: string) =>
  text.replace(/\S+/g, (word) => {
    const [start, end] = [word.indexOf("<"), word.lastIndexOf(">")];
    const isLink = start >= 0 && end > start + 1;
    return isLink
      ? word.slice(0, start) + replaceWithLink(word.slice(start + 1, end)) + word.slice(end + 1)
      : word;
  });

/** Case-insensitive, since keyboards capitalise "Https" at the start of a sentence. */
const addLinkProtocols = (text: string) => text.replace(/href="(?!https?:\/\/)/gi, 'href="http://');

export function linkAddress(pressed: string): string {
  const address = pressed.replace(articleMark, "").replace(/[<>"\s]/g, "");
  if (/^[^/:?#@]+@[^/@]+$/.test(address)) return `mailto:${address}`;
  const once = address.replace(/^http:\/\/(?=https?:\/\/)/i, "");
  return linkifyText(`<${once}>`).slice('href="'.length, -1);
}

const { FIND_NORMAL_LINK, FIND_WITHOUT_HTTP } = RichTextPatterns;
const isAddress = (text: string) =>
  !/\s/.test(text) && [FIND_NORMAL_LINK, FIND_WITHOUT_HTTP].some((find) => find(text).length > 0);

/** Removes the angle brackets around links. Others are shown as typed: "<title>". */
export const unwrapLinks = (text: string) =>
  text.replace(/<([^\s<>][^<>]+[^\s<>])>/g, (typed, inside: string) => {
    const address = inside.replace(articleMark, "").trim();
    return isAddress(address) ? address : typed;
  });

/** Whether a text from the server should be rendered as HTML. */
export function detectHTMLTags(text: string): boolean {
  const tag = text.search(/<[a-z]/i);
  return tag >= 0 && text.indexOf(">", tag) > 0;
}
