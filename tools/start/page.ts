import { phoneSizes } from "../phoneSizes.ts";

type Chapter = { title: string; people: { email: string; shows: string }[] };
type Options = { appPort: number; password: string; chapters: Chapter[] };

/**
 * The page for developers: the app in a phone, the people to sign in as, and a second phone to talk to the
 * first. A browser keeps apart what it stores for localhost and for 127.0.0.1, so each phone has a session of
 * its own.
 */
export function developmentPage({ appPort, password, chapters }: Options): string {
  const sizes = Object.entries(phoneSizes).map(
    ([name, { width, height }]) =>
      `<option value="${width}x${height}"${name === "phone" ? " selected" : ""}>${name} ${width} × ${height}</option>`,
  );
  const lists = chapters.map(({ title, people }) => {
    const rows = people.map(
      ({ email, shows }) => `<li><button data-copy="${email}">${email}</button><span>${shows}</span></li>`,
    );
    return `<h2>${title}</h2><ul>${rows.join("")}</ul>`;
  });
  return `<!doctype html>
<html lang="en">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>TavoraCommunities, development</title>
<style>
  body { margin: 0; padding: 24px; display: flex; gap: 32px; justify-content: center; align-items: start;
    background: #e6e9ee; color: #24303a; font: 15px/1.45 system-ui, sans-serif; --width: 390px; --height: 844px; }
  figure { margin: 0; flex: none; }
  iframe { display: block; width: var(--width); height: var(--height); max-height: calc(100vh - 108px);
    border: 10px solid #24303a; border-radius: 36px; background: #fff; }
  figcaption { padding: 8px 12px; }
  aside { max-width: 480px; max-height: calc(100vh - 48px); overflow: auto; }
  h1 { margin: 0 0 8px; font-size: 20px; }
  h2 { margin: 24px 0 0; font-size: 16px; }
  ul { padding: 0; list-style: none; }
  li { display: grid; grid-template-columns: 172px 1fr; gap: 12px; align-items: baseline; margin: 10px 0; }
  button, select { font: inherit; color: inherit; background: #fff; border: 1px solid #b7c0ca; border-radius: 6px;
    padding: 4px 10px; cursor: pointer; }
  li button { font-weight: 600; }
  [hidden] { display: none; }
</style>
</head>
<body>
<figure><iframe src="http://localhost:${appPort}" title="The app" allow="camera; microphone; clipboard-write"></iframe>
  <figcaption><a href="http://localhost:${appPort}" target="_blank">In a window of its own</a></figcaption></figure>
<figure id="second" hidden><iframe title="The app on a second phone" allow="camera; microphone; clipboard-write"></iframe>
  <figcaption><a href="http://127.0.0.1:${appPort}" target="_blank">In a window of its own</a></figcaption></figure>
<aside>
  <h1>TavoraCommunities</h1>
  <p>
    <button id="add">Second phone</button>
    <select id="size" aria-label="Size of the phones">${sizes.join("")}</select>
  </p>
  <p>Sign in with the password <button data-copy="${password}">${password}</button> as one of these people, or
    begin with <a href="http://localhost:${appPort}/invitations/orchard" target="_blank">Fern's invitation</a>.</p>
  ${lists.join("")}
  <p>A click copies. What the service would mail, links and codes, is printed where <code>npm start</code> runs;
    everything begins anew with it.</p>
</aside>
<script>
  const second = document.getElementById("second");
  document.getElementById("add").onclick = () => {
    second.hidden = !second.hidden;
    const phone = second.querySelector("iframe");
    if (!phone.src) phone.src = "http://127.0.0.1:${appPort}";
  };
  document.getElementById("size").onchange = ({ target }) => {
    const [width, height] = target.value.split("x");
    document.body.style.setProperty("--width", width + "px");
    document.body.style.setProperty("--height", height + "px");
  };
  for (const button of document.querySelectorAll("[data-copy]")) {
    button.onclick = async () => {
      await navigator.clipboard.writeText(button.dataset.copy);
      button.textContent = "copied";
      setTimeout(() => { button.textContent = button.dataset.copy; }, 800);
    };
  }
</script>
</body>
</html>
`;
}
