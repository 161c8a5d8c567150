import { Config } from "./Config";

/** Web views on phones can't display PDFs and office documents, so a hosted viewer renders them. */
export const inDocumentViewer = (address: string) =>
  Config.GOOGLE_PDF_VIEWER_URL + encodeURIComponent(address);
