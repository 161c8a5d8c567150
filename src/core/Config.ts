import { Platform } from "react-native";

// Settings of the build, written in when the app is bundled. Only development goes without: app.config.ts sees to it.
const local = process.env.EXPO_PUBLIC_LOCAL_SERVICE ?? "http://localhost:4000";
// The browser tests serve the app from the service itself, each on a port of its own.
const root = local === "same-origin" && Platform.OS === "web" ? globalThis.location?.origin : local;

const player = (address: string) => (process.env.EXPO_PUBLIC_BASE_URL ? address : `${root}/player/`);

const searchDefaults = { HITS_PER_PAGE: 5, ALGOLIA_SEARCH_KEY: "", HIGHLIGHT: true };

/** The one place where the app is configured. README.md tells what each setting of a deployment is. */
export const Config = {
  BASE_URL: process.env.EXPO_PUBLIC_BASE_URL ?? `${root}/api/`,
  DOMAIN_URL: process.env.EXPO_PUBLIC_DOMAIN_URL ?? "local",
  SOCKET_BASE_URL: process.env.EXPO_PUBLIC_SOCKET_BASE_URL ?? `${root?.replace(/^http/, "ws")}/socket`,
  POLICY_URL: process.env.EXPO_PUBLIC_POLICY_URL ?? `${root}/site/`,
  /** The web site of the programme that speaks Welsh too. */
  PARTNER_SITE_URL:
    process.env.EXPO_PUBLIC_PARTNER_SITE_URL ?? process.env.EXPO_PUBLIC_POLICY_URL ?? `${root}/site/`,
  IMAGE_SERVER_CDN: process.env.EXPO_PUBLIC_IMAGE_SERVER_CDN ?? `${root}/images/`,
  S3_BUCKET_ORIGIN_URL: process.env.EXPO_PUBLIC_TAVORA_ASSETS_URL ?? `${root}/images/tavora-assets`,
  ATTACHMENT_URL: process.env.EXPO_PUBLIC_ATTACHMENT_URL ?? `${root}/files`,
  WEB_CLIENT_URL: process.env.EXPO_PUBLIC_WEB_CLIENT_URL ?? `${root}/web/`,
  /** The site whose links open the app, in a browser the page's own; empty: that of the web client. */
  LINK_HOST:
    process.env.EXPO_PUBLIC_LINK_HOST ?? (Platform.OS === "web" ? (globalThis.location?.host ?? "") : ""),
  GOOGLE_PDF_VIEWER_URL: process.env.EXPO_PUBLIC_PDF_VIEWER_URL ?? `${root}/viewer?embedded=true&url=`,
  /** The host of a site whose documents open inside the app, as they are; empty: none. */
  DOCUMENT_SITE: process.env.EXPO_PUBLIC_DOCUMENT_SITE ?? "",
  /** Where video sites play a video, up to its id. In development a page of the local service stands in. */
  YOUTUBE_PLAYER_URL: process.env.EXPO_PUBLIC_YOUTUBE_PLAYER_URL ?? player("https://www.youtube.com/embed/"),
  VIMEO_PLAYER_URL: process.env.EXPO_PUBLIC_VIMEO_PLAYER_URL ?? player("https://player.vimeo.com/video/"),
  /** Where mentees write to who wait for a mentor. */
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
  /** Where hosted search answers; empty: the search service's own hosts. */
  SEARCH_URL: process.env.EXPO_PUBLIC_SEARCH_APP_ID ? "" : root,
  ALGOLIA_FEATURED_ARTICLE_OPTION: { INDEX_NAME: "articles_production" },
  ALGOLIA_CATEGORY_OPTION: { INDEX_NAME: "categories_production" },
  ALGOLIA_NEWSARTICLE_OPTION: { INDEX_NAME: "news_articles_production" },
  APP_GROUP_ID: process.env.EXPO_PUBLIC_APP_GROUP_ID ?? "group.org.tavora.communities",
  ZOOM_DOMAIN: process.env.EXPO_PUBLIC_ZOOM_DOMAIN ?? "",
  /** Where camera and microphone can be tried out. */
  VIDEO_TEST_URL: process.env.EXPO_PUBLIC_VIDEO_TEST_URL ?? `${root}/video-test`,
  /** Whether the video SDKs write logs: "on" unless the build says "off". */
  VIDEO_SDK_LOGGING: process.env.EXPO_PUBLIC_VIDEO_SDK_LOGGING !== "off",
};
