import { mkdtemp, writeFile } from "node:fs/promises";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { liteClient } from "algoliasearch/lite";
import { expect, onTestFinished, test } from "vitest";
import { startService } from "./index.ts";

test("the hosted search's own client finds articles and categories, best match marked", async () => {
  const service = await startService();
  onTestFinished(() => service.close());
  const host = { url: service.url.replace("http://", ""), protocol: "http", accept: "readWrite" } as const;
  const client = liteClient("LOCALSEARC", "0".repeat(32), { hosts: [host] });
  const { results } = await client.searchForHits<{ title: string }>({
    requests: [
      { indexName: "articles_production", query: "first cv", hitsPerPage: 10 },
      { indexName: "categories_production", query: "mon" },
    ],
  });
  const found = results.map(({ hits }) =>
    hits.map(({ title, _highlightResult }) => [title, _highlightResult?.title]),
  );
  expect(found).toEqual([
    [["Writing your first CV", expect.objectContaining({ value: "Writing your <em>first CV</em>" })]],
    [["Money", expect.objectContaining({ value: "<em>Mon</em>ey" })]],
  ]);
});

test("a web build of the app is served beside the service, at every address that is a link into it", async () => {
  const webBuild = await mkdtemp(join(tmpdir(), "web-build-"));
  await writeFile(join(webBuild, "index.html"), "<p>The app");
  const service = await startService({ webBuild });
  onTestFinished(() => service.close());
  const read = async (path: string) => (await fetch(service.url + path)).text();
  expect(await Promise.all(["/", "/invitations/new", "/?session=a.b.c"].map(read))).toEqual(
    Array(3).fill("<p>The app"),
  );
  expect(await read("/api/nothing")).toContain("Not Found");
  expect(await read("/site/terms")).toContain("Terms and Conditions");
});
