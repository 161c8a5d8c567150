// Markup in user texts: bold, italic, links and videos.
export { activityLinks } from "./activityLinks";
export { beginning } from "./beginning";
export { detectHTMLTags, linkAddress, linkifyText, unwrapLinks } from "./links";
export { type Mark, markedPieces, writtenMarks } from "./markedPieces";
export { youtubeVideoId } from "./youtubeVideoId";
