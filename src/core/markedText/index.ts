// What people write: bold and italic words, links in their several forms, videos.
export { type ActivityLink, activityLinks } from "./activityLinks";
export { beginning } from "./beginning";
export { addLinkProtocols, detectHTMLTags, linkAddress, linkifyText, unwrapLinks } from "./links";
export { type Look, type Mark, markedPieces, type Piece, writtenMarks } from "./markedPieces";
export { type Found, type Pattern, RichTextPatterns } from "./patterns";
export { youtubeVideoId } from "./youtubeVideoId";
