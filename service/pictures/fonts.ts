/*
 * Reads the Open Sans files from the installed font package, both for text drawn on the server and
 * for a route that serves them to web pages.
 */
import { readFileSync } from "node:fs";
import { createRequire } from "node:module";
import { Hono } from "hono";

/** The app's own typeface. */
const files = { regular: "400Regular", semibold: "600SemiBold", bold: "700Bold" };
/**
 * The route's pattern below repeats these names, which is why its cast to `Weight` holds.
 */
export type Weight = keyof typeof files;

/**
 * An ES module has no `require` of its own, so one is made to find files inside a package.
 */
const { resolve } = createRequire(import.meta.url);

export function fontFile(weight: Weight): Buffer {
  const name = files[weight];
  return readFileSync(resolve(`@expo-google-fonts/open-sans/${name}/OpenSans_${name}.ttf`));
}

/** For web pages in the app's style. */
export const fontRoutes = new Hono().get("/fonts/:weight{regular|semibold|bold}", (context) => {
  const headers = {
    "content-type": "font/ttf",
    "cache-control": "max-age=86400",
    "access-control-allow-origin": "*",
  };
  return new Response(new Uint8Array(fontFile(context.req.param("weight") as Weight)), { headers });
});
