/** Removes inline styles and empty paragraphs, which come from the author's editor. */
export const plainLook = (html: string | undefined) =>
  (html ?? "")
    .replace(/<p>\s*<br\s*\/?>\s*<\/p>/g, "")
    .replace(/<[^>]+>/g, (tag) => tag.replace(/\sstyle=("[^"]*"|'[^']*')/g, ""));
