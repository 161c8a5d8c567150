/**
 * Wraps a piece of HTML in a complete, styled document and returns it as a response. The forms,
 * the site pages and the video player all go through `page`, so a change to its styles reaches all
 * of them. Callers pass the title as plain text, but must run plain text through `escaped`
 * themselves before it becomes part of `content`.
 */
const NAMED: Record<string, string> = { "&": "&amp;", "<": "&lt;", ">": "&gt;", '"': "&quot;", "'": "&#39;" };

/**
 * Replaces all signs in one pass, so the "&" of a new entity isn't escaped again: "a < b & c"
 * becomes "a &lt; b &amp; c". Calling it twice on the same text would show the entities to the
 * reader. Both kinds of quotes are covered, so the result also fits inside a quoted attribute.
 */
export const escaped = (text: string) => text.replace(/[&<>"']/g, (sign) => NAMED[sign] ?? sign);

/**
 * An option that is left out or undefined takes its default, so callers can pass on a partial
 * look.
 */
type Options = {
  language?: "en" | "cy";
  /** For buttons and links. */
  colour?: string;
  /** Renders only `content`, without heading and margins. */
  isBare?: boolean;
};

/** A mobile web page in the app's style. `content` is HTML and isn't escaped. */
export function page(
  title: string,
  content: string,
  { language = "en", colour = "#1f5fa8", isBare = false }: Options = {},
): Response {
  // A bare page still sets the document title, which the script at the end reports to the parent
  // window, but it has no heading and no padding. `content` comes after the styles, so a style
  // element in it can override rules of equal weight.
  const html = `<!doctype html>
<html lang="${language}">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${escaped(title)}</title>
<style>
  @font-face { font-family: "Open Sans"; font-weight: 400; src: url(/fonts/regular); }
  @font-face { font-family: "Open Sans"; font-weight: 600; src: url(/fonts/semibold); }
  @font-face { font-family: "Open Sans"; font-weight: 700; src: url(/fonts/bold); }
  * { box-sizing: border-box; }
  body { font: 16px/24px "Open Sans", system-ui, sans-serif; color: #434f55; max-width: 640px; margin: 0 auto;
    padding: ${isBare ? 0 : "24px 16px"}; }
  h1, h2 { color: #2f3a40; font-size: 22px; line-height: 30px; margin: 0 0 16px; }
  h2 { font-size: 18px; line-height: 26px; margin-top: 24px; }
  a { color: ${colour}; }
  img { max-width: 100%; }
  fieldset, label { display: block; margin: 0 0 24px; border: 0; padding: 0; min-width: 0; }
  legend, .question { display: block; padding: 0; margin-bottom: 8px; color: #2f3a40; font-weight: 600; }
  textarea { display: block; width: 100%; min-height: 96px; padding: 12px; font: inherit; color: inherit;
    border: 1px solid #ccc; border-radius: 5px; resize: vertical; }
  .choice { display: flex; align-items: center; gap: 12px; min-height: 48px; padding: 8px 16px; margin: 0 0 8px;
    border: 1px solid #ccc; border-radius: 10px; }
  .choice:has(:checked) { border-color: ${colour}; box-shadow: inset 0 0 0 1px ${colour}; }
  input { width: 20px; height: 20px; margin: 0; accent-color: ${colour}; }
  button { display: block; width: 100%; min-height: 48px; padding: 8px 24px; font: inherit; font-weight: 600;
    color: #fff; background: ${colour}; border: 0; border-radius: 24px; cursor: pointer; }
  :focus-visible { outline: 2px solid ${colour}; outline-offset: 2px; }
  iframe { position: fixed; inset: 0; width: 100%; height: 100%; border: 0; }
</style>
${isBare ? "" : `<h1>${escaped(title)}</h1>`}
${content}
<script>
  // A browser hides the address of a framed page; the app's browser build follows it by these messages.
  if (parent !== window) parent.postMessage({ address: location.href, title: document.title }, "*");
</script>
</html>`;
  // The header states the encoding as well, so that Welsh letters such as "ô" are read correctly.
  return new Response(html, { headers: { "content-type": "text/html; charset=utf-8" } });
}
