import { playerAddress } from "../../components";
import { Constants } from "../../core/Constants";
import { firstRecord } from "../../core/http";
import type { LandingPageDocument } from "../records";

/** The content of the project's page. Without a page, only the title. */
export function getLandingPageData(document: LandingPageDocument | null) {
  const { title, intro, image_id, body, video_id, video_type } = firstRecord(document)?.attributes ?? {};
  return {
    titleData: title || Constants.LANDING_PAGE_DEFAULT.TITLE,
    introData: intro || null,
    imageUrl: image_id || null,
    bodyData: body || null,
    videoUrl: video_id ? playerAddress(video_id, video_type) : null,
  };
}
