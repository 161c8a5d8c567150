import { playerAddress } from "../../components";
import { Constants } from "../../core/Constants";
import { firstRecord } from "../../core/http";
import type { LandingPageDocument } from "../records";

/** What the project's page shows. Without a page that is the title alone. */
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
