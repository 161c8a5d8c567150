/*
 * Builds a bare page with one looping video under a button that fills the screen. The id only
 * selects the poster picture.
 */
import { escaped, page } from "./page.ts";

/**
 * Becomes part of `content` and so follows the styles of `page`, which lets its `button` rules
 * replace the coloured, rounded ones.
 */
const style = `<style>
  html, body { height: 100%; max-width: none; background: #000; }
  video { display: block; width: 100%; height: 100%; object-fit: cover; }
  button { position: fixed; inset: 0; width: 100%; height: 100%; border-radius: 0; background: none; }
  button svg { display: block; width: 64px; margin: auto; filter: drop-shadow(0 2px 6px #0006); }
</style>`;
const playSign =
  '<svg viewBox="0 0 64 64"><circle cx="32" cy="32" r="32" fill="#fff"/><path d="M25 19v26l21-13z" fill="#2f3a40"/></svg>';

/** Stands in for the video sites, so that tests need no internet. Every video is the same short one. */
export function player(id: string, startsItself: boolean): Response {
  // Encoding keeps the id within one path segment: "a/b" gives "picture-a%2Fb.png".
  const poster = `/images/tavora-assets/upload/picture-${encodeURIComponent(id)}.png`;
  // The script relies on the video standing before the button. If the browser refuses to play
  // without a tap, the promise is rejected and the button stays; once playback starts, the normal
  // controls replace it.
  const content = `${style}
<video poster="${escaped(poster)}" preload="none" playsinline loop>
  <source src="/images/tavora-assets/upload/sample.mp4" type="video/mp4">
  <source src="/images/tavora-assets/upload/sample.webm" type="video/webm">
</video>
<button aria-label="Play">${playSign}</button>
<script>
  const [video, button] = document.querySelectorAll("video, button");
  button.onclick = () => video.play().then(() => {
    video.controls = true;
    button.remove();
  }, () => undefined);
  if (${startsItself}) button.click();
</script>`;
  return page("Video", content, { isBare: true });
}
