import { expect, test } from "vitest";
import { Config } from "../Config";
import { avatarAddress, checkPicture, pictureAddress } from "./index";

const id = "tavora-assets/upload/a.png";

test("stored pictures have one slash at each join, whole addresses stay, nothing gives nothing", () => {
  for (const root of ["https://cdn.example/images/", "https://cdn.example/images"]) {
    Config.IMAGE_SERVER_CDN = root;
    expect(pictureAddress(id)).toBe(`https://cdn.example/images/${id}`);
    expect(pictureAddress(`/${id}`, 1280)).toBe(`https://cdn.example/images/resize/1280x1280/${id}`);
  }
  expect(pictureAddress("https://other.example/a.png", 500)).toBe("https://other.example/a.png");
  const none = [null, "", "data:image/png;base64,AAAA", "http://other.example/a.png", "file:///me.png"];
  expect(none.map((id) => pictureAddress(id))).toEqual(none.map(() => undefined));
  expect(avatarAddress(id)).toBe(`https://cdn.example/images/resize/500x500/${id}`);
  expect(avatarAddress("https://other.example/default.png")).toBeUndefined();
});

test("picked pictures are checked for size first, then for format", () => {
  const [largest, path] = [1000, "file:///pictures/me.png"];
  expect(checkPicture({ path, mime: "image/jpg", size: 1000 }, largest)).toEqual({
    filename: "me.png",
    format: "image/jpg",
    size: 1000,
    url: path,
  });
  expect(checkPicture({ path, mime: "image/webp", size: 1001 }, largest)).toBe(
    "Please attach file size upto 10 MB",
  );
  expect(checkPicture({ path, mime: "image/webp", size: 1 }, largest)).toBe(
    "Please attach JPG, JPEG, PNG, GIF files only",
  );
});
