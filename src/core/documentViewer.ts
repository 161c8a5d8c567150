import { Config } from "./Config";

/** Phones have no viewer for documents inside a page: a hosted one shows them. */
export const inDocumentViewer = (address: string) =>
  Config.GOOGLE_PDF_VIEWER_URL + encodeURIComponent(address);
