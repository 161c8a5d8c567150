import { expect, test } from "vitest";
import { Config } from "../../core/Config";
import { hostedPlayerPage, videoFilePage } from "./pages";

const attack = `https://example.org/a.mp4?x="><script>alert('1')</script>&y=1`;

test.each([
  ["a video file", videoFilePage(attack, `video/mp4"><script>`, { startsItself: true })],
  ["a hosted player", hostedPlayerPage(attack)],
])("nothing that others wrote becomes markup on the page of %s", (_, page) => {
  expect(page).toContain("https://example.org/a.mp4?x=&quot;&gt;&lt;script&gt;");
  expect(page).not.toMatch(/<script|"">/);
});

test("only encrypted addresses and those of the app's own hosts are shown", () => {
  Object.assign(Config, { IMAGE_SERVER_CDN: "http://images.test/media/" });
  const shown = (address: string) => videoFilePage(address) !== null && hostedPlayerPage(address) !== null;
  expect(
    [
      "https://video.example/1",
      "http://images.test/media/1",
      "http://images.test/other/1",
      "http://images.test/media/../other/1",
      "http://images.test.example/media/1",
      "http://video.example/1",
      "javascript:alert(1)",
      "file:///data/1",
      "/1",
      "",
    ].filter(shown),
  ).toEqual(["https://video.example/1", "http://images.test/media/1"]);
});
