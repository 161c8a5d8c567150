/** In a browser, a deep link is a change of the URL without a page load. */
export function onLink(receive: (address: string) => void): () => void {
  const tell = () => receive(window.location.href);
  window.addEventListener("popstate", tell);
  return () => window.removeEventListener("popstate", tell);
}
