import { Config } from "../../core/Config";
import { escaped } from "../../core/formatting";
import { isShowable } from "../../core/showable";

/** HTML. Null if the address isn't allowed. */
type Page = string | null;

export function videoFilePage(address: string, type = "", { startsItself = false } = {}): Page {
  if (!isShowable(address)) return null;
  const source = `<source src="${escaped(address)}" type="${escaped(type)}">`;
  const start = startsItself ? " autoplay" : "";
  return `<body style="margin:0;background:#000"><video width="100%" height="100%" controls playsinline${start}>${source}</video></body>`;
}

/** Address of a video site's player. `type` is "youtube", otherwise Vimeo. */
export const playerAddress = (id: string, type: string | null | undefined) =>
  (type === "youtube" ? Config.YOUTUBE_PLAYER_URL : Config.VIMEO_PLAYER_URL) + encodeURIComponent(id);

export function hostedPlayerPage(address: string, height = "200px"): Page {
  if (!isShowable(address)) return null;
  return (
    '<html><head><meta name="viewport" content="width=device-width"></head><body style="background:#000">' +
    `<iframe src="${escaped(address)}" title="Video" allow="autoplay; fullscreen; encrypted-media; picture-in-picture" allowfullscreen` +
    ` frameborder="0" scrolling="no" style="position:absolute;top:0;left:0;width:100%;height:${height};border:0"></iframe>` +
    "</body></html>"
  );
}
