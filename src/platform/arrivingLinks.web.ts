/** In a browser, another address without another page. */
export function onLink(receive: (address: string) => void): () => void {
  const tell = () => receive(window.location.href);
  window.addEventListener("popstate", tell);
  return () => window.removeEventListener("popstate", tell);
}
