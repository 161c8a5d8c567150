const linesOf = (text: string) => text.split("\n").filter((line) => line.trim());

/**
 * The text being written after articles were picked or put back in the knowledge base. Each picked article is a
 * line of its own; everything that the user wrote stays.
 */
export function withArticles(text: string, before: string, after: string): string {
  const [known, picked] = [linesOf(before), linesOf(after)];
  const removed = known.filter((line) => !picked.includes(line));
  const added = picked.filter((line) => !known.includes(line));
  const kept = removed.length > 0 ? text.split("\n").filter((line) => !removed.includes(line)) : [text];
  return [...kept, ...added].join("\n");
}
