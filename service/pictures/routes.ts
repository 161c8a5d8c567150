/*
 * Accepts uploads and serves files by id from the stage's map. An id that is not in the map may
 * still name a demonstration file, which is then generated, stored in the same map and served like
 * an upload. Replies to downloads go through `partOf`, which honours byte ranges.
 */
import { randomBytes } from "node:crypto";
import { readFileSync } from "node:fs";
import { extname } from "node:path";
import { Hono } from "hono";
import type { Stage } from "../stage.ts";
import { NO_AVATAR } from "./avatars.ts";
import { landscape, partnerLogo, portrait, silhouette } from "./drawings.ts";
import { pdf } from "./pdf.ts";
import { type Drawing, png } from "./png.ts";

export type StoredFile = { bytes: Uint8Array; type: string };

/** Uploads, and all pictures, videos and documents that records refer to. */
export function fileRoutes(stage: Stage): Hono {
  const app = new Hono();

  app.post("/files/tavora-assets/upload", async (context) => {
    const { file } = await context.req.parseBody();
    // A missing field or a plain text field is not a `File` and ends here.
    if (!(file instanceof File)) return context.json({ error: "No file" }, 422);
    // The random part keeps uploads of the same file name apart. The extension is kept from the
    // original name.
    const id = `tavora-assets/upload/${randomBytes(16).toString("hex")}${extname(file.name)}`;
    stage.files.set(id, { bytes: await file.bytes(), type: file.type });
    return context.json({ id, filename: file.name, format: file.type, size: file.size });
  });

  // The app requests several sizes; all get the same file.
  app.get("/images/*", (context) => {
    // Both "/images/resize/small/a/b.png" and "/images/a/b.png" lead to the id "a/b.png".
    const id = context.req.path.replace(/^\/images\/(resize\/\w+\/)?/, "");
    const file = stage.files.get(id) ?? drawn(id);
    if (!file) return context.notFound();
    // Keeps a generated file, so that later requests, such as further ranges of a video, read the
    // same bytes without generating them again.
    stage.files.set(id, file);
    return partOf(file, context.req.header("range"));
  });

  return app;
}

/** Files of the demonstration data are generated on the first request, according to their name. */
function drawn(id: string): StoredFile | undefined {
  // Must come before the pattern, which would take this id's long file name for an unknown kind
  // and yield nothing.
  if (id === NO_AVATAR) return picture(240, 240, silhouette);
  // "tavora-assets/upload/portrait-otter.png" gives the kind "portrait" and the name "otter".
  // Without a match `kind` is undefined, no case applies and the request ends as not found.
  const [, kind, name = ""] = /^tavora-assets\/upload\/(\w+)-?([\w-]*)\.\w+$/.exec(id) ?? [];
  if (kind === "portrait") return picture(240, 240, portrait(name));
  if (kind === "picture") return picture(640, 400, landscape(name));
  if (kind === "logo") return picture(480, 240, partnerLogo(name));
  if (kind === "document")
    return { bytes: pdf(name, ["A document of the demonstration."]), type: "application/pdf" };
  if (kind === "sample") return { bytes: sample(extname(id)), type: `video/${extname(id).slice(1)}` };
}

const picture = (width: number, height: number, drawing: Drawing): StoredFile => ({
  bytes: png({ width, height, drawing }),
  type: "image/png",
});

const sample = (extension: string) =>
  readFileSync(new URL(`./sample${extension === ".webm" ? ".webm" : ".mp4"}`, import.meta.url));

/** Range requests, which video players need. */
function partOf({ bytes, type }: StoredFile, range = ""): Response {
  const headers: Record<string, string> = {
    "content-type": type,
    "accept-ranges": "bytes",
    "cache-control": "max-age=3600",
  };
  // Both groups are strings, so a first byte of "0" still counts as given below. Several ranges in
  // one header do not match, and the whole file is sent.
  const [, first, last] = /^bytes=(\d*)-(\d*)$/.exec(range) ?? [];
  if (!first && !last) return new Response(body(bytes), { headers });
  // Without a first byte, the number means a length from the end: for 1000 bytes, "bytes=-200"
  // starts at 800. Asking for more than there is starts at 0.
  const start = first ? Number(first) : Math.max(bytes.length - Number(last), 0);
  // The last byte of a request is inclusive and `end` is exclusive: "bytes=0-99" gives 0 and 100.
  const end = first && last ? Math.min(Number(last) + 1, bytes.length) : bytes.length;
  // Reached when the start lies at or beyond the end of the file, or after the requested last
  // byte.
  if (start >= end)
    return new Response(null, { status: 416, headers: { "content-range": `bytes */${bytes.length}` } });
  headers["content-range"] = `bytes ${start}-${end - 1}/${bytes.length}`;
  return new Response(body(bytes.subarray(start, end)), { status: 206, headers });
}

/**
 * Copies the bytes, so a response does not share memory with the stored file.
 */
const body = (bytes: Uint8Array) => new Uint8Array(bytes);
