/*
 * Serves a page with two iframes of the app beside a list of people. A click on a name loads a
 * route of this server in one of the iframes, and that route redirects to the app under the
 * person's own host name. The mail list rewrites its links to such hosts too, so a link opens on
 * the phone of the person it was sent to. The running service supplies the people's state, the
 * sign-in links and the sent messages.
 */
import { Hono } from "hono";
import { chapters, DEMONSTRATION_PASSWORD, type Service } from "../../service/index.ts";
import { escaped, page } from "../../service/pages/page.ts";
import { fontRoutes } from "../../service/pictures/fonts.ts";
import { phoneSizes } from "../phoneSizes.ts";

type Options = { appPort: number; service: Service };

/** Start page for developers: two phones, the demo users to sign in as, and the e-mails sent to them. */
export function developmentPage({ appPort, service }: Options): Hono {
  // Browser storage is separate for each origin: a host name for each user and run gives everybody an empty phone of
  // their own.
  const thisRun = Date.now().toString(36);
  const phoneOf = (firstName: string) =>
    `http://${firstName.toLowerCase().replace(/[^a-z0-9]/g, "")}-${thisRun}.localhost:${appPort}`;

  const app = new Hono();
  app.route("/", fontRoutes);
  app.get("/", (context) => context.html(html(appPort)));

  app.get("/invited/:name/:token", (context) => {
    const { name, token } = context.req.param();
    return context.redirect(`${phoneOf(name)}/invitations/${token}`);
  });

  // The name is the first name from the list. Someone unconfirmed still gets their own host, but
  // lands on the sign-in screen.
  app.get("/as/:name", (context) => {
    const name = context.req.param("name");
    // Users can't sign in before their e-mail address is confirmed.
    const isConfirmed = service.as(name).user.verified_at !== null;
    return context.redirect(phoneOf(name) + (isConfirmed ? service.signInLink(name) : "/sign-in"));
  });

  // Built from `service.sent` at each request, so reloading shows what has been sent since.
  app.get("/mail", () => {
    const letters = service.sent.map(({ to, kind, value }) => {
      const link = value.replace(/^https?:..[^/]+/, phoneOf(to.split("@")[0] ?? ""));
      const content = link === value ? value : `<a href="${escaped(link)}">Open it</a>`;
      return `<p>${escaped(to)} is sent a ${kind}: ${content}</p>`;
    });
    // Reversed, so that the last entry of `service.sent` comes first.
    return page("Mail and texts", letters.reverse().join("") || "<p>Nothing has been sent yet.</p>");
  });
  return app;
}

function html(appPort: number): string {
  const sizes = Object.entries(phoneSizes).map(
    ([name, { width, height }]) =>
      `<option value="${width}x${height}"${name === "phone" ? " selected" : ""}>${name} ${width} × ${height}</option>`,
  );
  const lists = Object.entries(chapters).map(([title, people]) => {
    const rows = Object.entries(people).map(([name, { shows, projects }]) => {
      const [firstName] = name.split(" ");
      // Somebody with a role other than mentee in even one project goes to the right phone.
      // Without projects, `every` is true and the left one is used.
      const isMentee = Object.values(projects).every(({ role }) => role === "mentee");
      // `target` matches the `name` of an iframe below, which keeps this page open while the phone
      // changes.
      return `<li><a href="/as/${firstName}" target="${isMentee ? "left" : "right"}">${firstName}</a><span>${shows}</span></li>`;
    });
    return `<h2>${title}</h2><ul>${rows.join("")}</ul>`;
  });
  // The two phones start on different host names, since a shared one would give them the same
  // storage and so the same session.
  const phone = (name: "left" | "right", host: string) => `
<figure>
  <iframe name="${name}" src="http://${host}:${appPort}" title="The ${name} phone" allow="camera *; microphone *; clipboard-write *"></iframe>
  <figcaption><a href="/mail" target="${name}">Mail and texts</a></figcaption>
</figure>`;
  // Both iframes take their size from `--width` and `--height` on the body. The script at the end
  // splits an option such as "390x844" at the "x" and overwrites the two, so the phones resize
  // without reloading.
  return `<!doctype html>
<html lang="en">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>TavoraCommunities, development</title>
<style>
  body { margin: 0; padding: 24px; display: flex; gap: 24px; justify-content: center; align-items: start;
    background: #e6e9ee; color: #24303a; font: 15px/1.45 system-ui, sans-serif; --width: 390px; --height: 844px; }
  figure { margin: 0; flex: none; }
  iframe { display: block; width: var(--width); height: var(--height); max-height: calc(100vh - 108px);
    border: 10px solid #24303a; border-radius: 36px; background: #fff; }
  figcaption { padding: 8px 12px; }
  aside { max-width: 480px; max-height: calc(100vh - 48px); overflow: auto; }
  h1 { margin: 0 0 8px; font-size: 20px; }
  h2 { margin: 24px 0 0; font-size: 16px; }
  ul { padding: 0; list-style: none; }
  li { display: grid; grid-template-columns: 64px 1fr; gap: 12px; align-items: baseline; margin: 8px 0; }
  li a { font-weight: 600; color: inherit; background: #fff; border: 1px solid #b7c0ca; border-radius: 6px;
    padding: 4px; text-align: center; text-decoration: none; }
  select { font: inherit; }
</style>
</head>
<body>${phone("left", "localhost")}${phone("right", "127.0.0.1")}
<aside>
  <h1>TavoraCommunities</h1>
  <p>A click on a name signs that person in: mentees on the left phone, everybody else on the right one. It all
    begins with the invitations of <a href="/invited/Fern/orchard" target="left">Fern</a>, a mentee, and
    <a href="/invited/Glyn/orchard-mentor" target="right">Glyn</a>, a mentor.</p>
  <p><select aria-label="Size of the phones">${sizes.join("")}</select></p>
  ${lists.join("")}
  <p>By hand, Amy signs in as amy@example.org with the password ${DEMONSTRATION_PASSWORD}, and so do the others.
    Everything begins anew with <code>npm start</code>.</p>
</aside>
<script>
  document.querySelector("select").onchange = ({ target }) => {
    const [width, height] = target.value.split("x");
    document.body.style.setProperty("--width", width + "px");
    document.body.style.setProperty("--height", height + "px");
  };
</script>
</body>
</html>
`;
}
