/*
 * Answers the addresses of the public site with pages built by `page` and `player`. Articles come
 * from the stage's records at the time of the request, so changes to the records show at once.
 * Policies are fixed texts in two languages, and other names under "/site/" get a filler page
 * instead of an error.
 */
import { Hono } from "hono";
import type { Stage } from "../stage.ts";
import { escaped, page } from "./page.ts";
import { player } from "./player.ts";

type Words = { title: string; text: string };

/**
 * The keys are the names in the URL without "app-". The texts are placed in the page as HTML.
 */
const policies: Record<string, Record<"en" | "cy", Words>> = {
  terms: {
    en: { title: "Terms and Conditions", text: "Be kind, be honest, and keep your password to yourself." },
    cy: {
      title: "Telerau ac Amodau",
      text: "Byddwch yn garedig, yn onest, a chadwch eich cyfrinair i chi'ch hun.",
    },
  },
  privacy: {
    en: {
      title: "Privacy Notice",
      text: "We keep what you tell us safe, and only for as long as we need it.",
    },
    cy: { title: "Hysbysiad Preifatrwydd", text: "Rydym yn cadw'r hyn a ddywedwch wrthym yn ddiogel." },
  },
};

/** The public web site: policies, articles, materials, events and the document viewer. */
export function siteRoutes(stage: Stage): Hono {
  const app = new Hono();

  // The pattern admits "articles" and "news_articles", and the matched word is also the `kind` to
  // look up. An article that isn't published is answered like one that doesn't exist.
  app.get("/site/:kind{(news_)?articles}/:slug", (context) => {
    const { kind, slug } = context.req.param();
    const article = stage.records.articles.first({ kind, slug, state: "published" });
    if (!article) return context.notFound();
    const sections = stage.records.articleSections.where({ article_id: article.id });
    const texts = sections.map(({ title, body }) => `<h2>${escaped(title)}</h2>${body}`);
    return page(article.title, [article.intro, article.body, ...texts].join("\n"));
  });

  app.get("/site/:name", (context) => {
    const language = context.req.query("language") === "dy" ? "cy" : "en";
    // "app-privacy" and "privacy" lead to the same policy.
    const name = context.req.param("name").replace(/^app-/, "");
    const words = policies[name]?.[language];
    if (words) return page(words.title, `<p>${words.text}</p>`, { language });
    // Makes a readable title from the address: "about-us" becomes "About us".
    const title = name.replaceAll("-", " ");
    return page(title.charAt(0).toUpperCase() + title.slice(1), "<p>A page of the demonstration.</p>");
  });

  // Only `autoplay=1` starts the video by itself; "true" or a missing value doesn't.
  app.get("/player/:id", ({ req }) => player(req.param("id"), req.query("autoplay") === "1"));

  // Like the call provider's page, it reports success in its title.
  app.get("/video-test", () =>
    page("Test your camera", `<p><a href="/video-test/passed">I can see and hear myself</a></p>`),
  );
  app.get("/video-test/passed", () => page("Thank you - Zoom", "<p>You are ready for your call.</p>"));

  app.get("/viewer", (context) => {
    const address = context.req.query("url") ?? "";
    // Only a full http or https address is framed. A relative path, or no `url` at all, gives "No
    // document".
    const isWeb = /^https?:\/\//.test(address);
    return page(
      "Document",
      isWeb ? `<iframe src="${escaped(address)}" title="Document"></iframe>` : "<p>No document</p>",
    );
  });

  return app;
}
