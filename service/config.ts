/** The app's configuration for using a local service at this URL. */
export const configFor = (url: string) => ({
  BASE_URL: `${url}/api/`,
  SOCKET_BASE_URL: `${url.replace("http", "ws")}/socket`,
  ATTACHMENT_URL: `${url}/files`,
  IMAGE_SERVER_CDN: `${url}/images/`,
  TAVORA_ASSETS_URL: `${url}/images/tavora-assets`,
  S3_BUCKET_ORIGIN_URL: `${url}/images/tavora-assets`,
  POLICY_URL: `${url}/site/`,
  PARTNER_SITE_URL: `${url}/site/`,
  WEB_CLIENT_URL: `${url}/web/`,
  GOOGLE_PDF_VIEWER_URL: `${url}/viewer?embedded=true&url=`,
  YOUTUBE_PLAYER_URL: `${url}/player/`,
  VIMEO_PLAYER_URL: `${url}/player/`,
  SEARCH_URL: url,
});
