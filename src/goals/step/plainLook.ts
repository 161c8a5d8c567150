/** A step's words as HTML, without the empty lines and styles that its author's editor has put in. */
export const plainLook = (html: string | undefined) =>
  (html ?? "")
    .replace(/<p>\s*<br\s*\/?>\s*<\/p>/g, "")
    .replace(/<[^>]+>/g, (tag) => tag.replace(/\sstyle=("[^"]*"|'[^']*')/g, ""));
