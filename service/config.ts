/** The app's settings that point a build at a service running at this address. */
export const configFor = (url: string) => ({
  BASE_URL: `${url}/api/`,
  SOCKET_BASE_URL: `${url.replace("http", "ws")}/socket`,
  ATTACHMENT_URL: `${url}/files`,
  IMAGE_SERVER_CDN: `${url}/images/`,
  TAVORA_ASSETS_URL: `${url}/images/tavora-assets`,
  POLICY_URL: `${url}/site/`,
  WEB_CLIENT_URL: `${url}/web/`,
  GOOGLE_PDF_VIEWER_URL: `${url}/viewer?embedded=true&url=`,
  SEARCH_URL: url,
  SEARCH_APP_ID: "LOCALSERVE",
  SEARCH_API_KEY: "0".repeat(32),
  BUG_SNAG_API_KEY: "0".repeat(32),
  GCM_SENDER_ID: "0".repeat(12),
});
