const NAMED: Record<string, string> = { "&": "&amp;", "<": "&lt;", ">": "&gt;", '"': "&quot;", "'": "&#39;" };

export const escaped = (text: string) => text.replace(/[&<>"']/g, (sign) => NAMED[sign] ?? sign);

/** A plain web page for a phone. `content` is HTML. */
export function page(title: string, content: string, language = "en"): Response {
  const html = `<!doctype html>
<html lang="${language}">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${escaped(title)}</title>
<style>
  body { font: 17px/1.5 system-ui, sans-serif; color: #222; max-width: 36em; margin: 0 auto; padding: 24px; }
  label, fieldset { display: block; margin: 20px 0; border: 0; padding: 0; }
  button { font: inherit; padding: 12px 28px; border: 0; border-radius: 24px; background: #1f5fa8; color: #fff; }
  iframe { position: fixed; inset: 0; width: 100%; height: 100%; border: 0; }
</style>
<h1>${escaped(title)}</h1>
${content}
<script>
  // A browser hides the address of a framed page; the app's browser build follows it by these messages.
  if (parent !== window) parent.postMessage({ address: location.href, title: document.title }, "*");
</script>
</html>`;
  return new Response(html, { headers: { "content-type": "text/html; charset=utf-8" } });
}
