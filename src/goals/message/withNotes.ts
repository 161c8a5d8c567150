/** Stands between two notes in a message. */
export const betweenNotes = "\n \n";

/** Undefined if the note can't be told from the rest: it was edited, or its words stand there twice. */
function withoutNote(text: string, note: string): string | undefined {
  const [before = "", after, ...others] = `\n${text}`.split(`\n${note}`);
  if (after === undefined || others.length > 0) return undefined;
  return `${before}\n${after.trimStart()}`.trim();
}

/**
 * Makes an edited message that holds the notes `held` follow a new selection, and keeps the user's own words.
 * Undefined if a private note might remain in it: the message must then begin afresh.
 */
export function withNotes(text: string, held: string[], chosen: string[]): string | undefined {
  // The longest first, as one note may begin with another.
  const withdrawn = held
    .filter((note) => !chosen.includes(note))
    .sort((one, other) => other.length - one.length);
  let kept = text;
  for (const note of withdrawn) {
    const rest = chosen.some((other) => held.includes(other) && other.includes(note))
      ? undefined
      : withoutNote(kept, note);
    if (!rest) return undefined;
    kept = rest;
  }
  return [kept, ...chosen.filter((note) => !held.includes(note))].join(betweenNotes);
}
