import { expect, test } from "vitest";
import { Config } from "../../core/Config";
import { stateWith } from "../../testing";
import { wordForExperts } from "./expertSettings";
import { expertVideo } from "./expertVideo";

const id = "aqz-KE_bpKQ";
test.each([
  ["youtube", `https://www.youtube.com/watch?v=${id}&t=12`, id],
  ["youtube", `https://youtu.be/${id}?si=x`, id],
  ["youtube", `https://www.youtube.com/embed/${id}#there`, id],
  ["youtube", `https://www.youtube.com/v/${id}`, id],
  ["youtube", `https://youtu.be/"><script>`, undefined],
  ["youtube", "https://www.youtube.com/", undefined],
  ["vimeo", "https://vimeo.com/76979871", "76979871"],
  ["vimeo", "https://www.vimeo.com/channels/staffpicks/76979871", "76979871"],
  ["vimeo", "https://vimeo.com/channels/76979871", "76979871"],
  ["vimeo", "https://vimeo.com/groups/short films/videos/76979871", "76979871"],
  [null, "https://player.vimeo.com/video/76979871?h=1", "76979871"],
  ["vimeo", "https://notvimeo.com/76979871", undefined],
  ["vimeo", null, undefined],
])("a %s link, %s, plays %s", (video_type, video_url, video) => {
  const player = video_type === "youtube" ? Config.YOUTUBE_PLAYER_URL : Config.VIMEO_PLAYER_URL;
  expect(expertVideo({ video_type, video_url })).toBe(video && player + video);
});

test("the project's word for its experts is known before they have been asked for", () => {
  const ofProject = {
    type: "ask_graduates",
    id: "1",
    attributes: { replacement_text_enabled: true, replacement_text: "Guide" },
  };
  const projectUserPayload = { data: [], included: [ofProject] };
  const known = stateWith({ since: [{ type: "GET_PROJECT_USER_SUCCESS", projectUserPayload }] });
  expect([wordForExperts(stateWith({})), wordForExperts(known)]).toEqual([undefined, "Guide"]);
});
