import { Platform } from "react-native";

// Build settings, inlined when the app is bundled. The fallbacks serve development only: app.config.ts refuses a
// release build without its settings.
const local = process.env.EXPO_PUBLIC_LOCAL_SERVICE ?? "http://localhost:4000";
// Browser tests: the local service also serves the app, each run on its own port.
const root = local === "same-origin" && Platform.OS === "web" ? globalThis.location?.origin : local;

const player = (address: string) => (process.env.EXPO_PUBLIC_BASE_URL ? address : `${root}/player/`);

const searchDefaults = { HITS_PER_PAGE: 5, ALGOLIA_SEARCH_KEY: "", HIGHLIGHT: true };

export const Config = {
  BASE_URL: process.env.EXPO_PUBLIC_BASE_URL ?? `${root}/api/`,
  DOMAIN_URL: process.env.EXPO_PUBLIC_DOMAIN_URL ?? "local",
  SOCKET_BASE_URL: process.env.EXPO_PUBLIC_SOCKET_BASE_URL ?? `${root?.replace(/^http/, "ws")}/socket`,
  POLICY_URL: process.env.EXPO_PUBLIC_POLICY_URL ?? `${root}/site/`,
  /** Web site of the partner programme that is also in Welsh. */
  PARTNER_SITE_URL:
    process.env.EXPO_PUBLIC_PARTNER_SITE_URL ?? process.env.EXPO_PUBLIC_POLICY_URL ?? `${root}/site/`,
  IMAGE_SERVER_CDN: process.env.EXPO_PUBLIC_IMAGE_SERVER_CDN ?? `${root}/images/`,
  S3_BUCKET_ORIGIN_URL: process.env.EXPO_PUBLIC_TAVORA_ASSETS_URL ?? `${root}/images/tavora-assets`,
  ATTACHMENT_URL: process.env.EXPO_PUBLIC_ATTACHMENT_URL ?? `${root}/files`,
  WEB_CLIENT_URL: process.env.EXPO_PUBLIC_WEB_CLIENT_URL ?? `${root}/web/`,
  /** Host whose links open the app (deep links). Empty: the host of the web client. */
  LINK_HOST:
    process.env.EXPO_PUBLIC_LINK_HOST ?? (Platform.OS === "web" ? (globalThis.location?.host ?? "") : ""),
  GOOGLE_PDF_VIEWER_URL: process.env.EXPO_PUBLIC_PDF_VIEWER_URL ?? `${root}/viewer?embedded=true&url=`,
  /** Host whose documents are shown inside the app without the document viewer. Empty: none. */
  DOCUMENT_SITE: process.env.EXPO_PUBLIC_DOCUMENT_SITE ?? "",
  /** Player URLs up to the video's id. In development a page of the local service takes their place. */
  YOUTUBE_PLAYER_URL: process.env.EXPO_PUBLIC_YOUTUBE_PLAYER_URL ?? player("https://www.youtube.com/embed/"),
  VIMEO_PLAYER_URL: process.env.EXPO_PUBLIC_VIMEO_PLAYER_URL ?? player("https://player.vimeo.com/video/"),
  /** Shown to mentees who wait for a mentor. */
  SUPPORT_EMAIL: process.env.EXPO_PUBLIC_SUPPORT_EMAIL ?? "support@example.org",
  GCM_SENDER_ID: process.env.EXPO_PUBLIC_GCM_SENDER_ID ?? "000000000000",
  BUG_SNAG_API_KEY: process.env.EXPO_PUBLIC_CRASH_REPORTS_KEY ?? "",
  CRASH_REPORTS_URL: process.env.EXPO_PUBLIC_CRASH_REPORTS_URL ?? "",
  API_KEY:
    (Platform.OS === "ios" ? process.env.EXPO_PUBLIC_API_KEY_IOS : process.env.EXPO_PUBLIC_API_KEY) ?? "",
  APP_RELEASE_STAGE: process.env.EXPO_PUBLIC_RELEASE_STAGE ?? "qa",
  ALGOLIA_DEFAULTS: {
    APP_ID: process.env.EXPO_PUBLIC_SEARCH_APP_ID ?? "LOCALSEARC",
    API_KEY: process.env.EXPO_PUBLIC_SEARCH_KEY ?? "0".repeat(32),
    SEARCH_PARAMETERS: searchDefaults,
  },
  /** Base URL of the search API; empty: the search service's default hosts. */
  SEARCH_URL: process.env.EXPO_PUBLIC_SEARCH_APP_ID ? "" : root,
  ALGOLIA_FEATURED_ARTICLE_OPTION: { INDEX_NAME: "articles_production" },
  ALGOLIA_CATEGORY_OPTION: { INDEX_NAME: "categories_production" },
  ALGOLIA_NEWSARTICLE_OPTION: { INDEX_NAME: "news_articles_production" },
  APP_GROUP_ID: process.env.EXPO_PUBLIC_APP_GROUP_ID ?? "group.org.tavora.communities",
  ZOOM_DOMAIN: process.env.EXPO_PUBLIC_ZOOM_DOMAIN ?? "",
  /** Page on which users test their camera and microphone before a call. */
  VIDEO_TEST_URL: process.env.EXPO_PUBLIC_VIDEO_TEST_URL ?? `${root}/video-test`,
  VIDEO_SDK_LOGGING: process.env.EXPO_PUBLIC_VIDEO_SDK_LOGGING !== "off",
};
