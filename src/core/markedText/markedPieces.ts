import { type Pattern, RichTextPatterns } from "./patterns";

/** Style of one pattern's matches, and the action when one is pressed. */
interface Look<Style> {
  style?: Style;
  press?: (match: string) => void;
  /** Text to show for a match. Default: the match without its markup characters. */
  shown?: (match: string) => string;
}

export interface Mark<Style> extends Look<Style> {
  pattern: Pattern;
}

/** One piece of a text to render: plain, or matched by a pattern. */
export interface Piece<Style> {
  text: string;
  /** The original text, including markup */
  match: string;
  mark?: Mark<Style>;
}

// Limit for texts made to freeze the phone with thousands of styled pieces.
const mostPieces = 1000;

/** Splits a text into styled pieces. Order matters: later patterns see only what earlier ones left over. */
export function markedPieces<Style>(text: string, marks: readonly Mark<Style>[]): Piece<Style>[] {
  const whole: Piece<Style>[] = text ? [plain(text)] : [];
  const pieces = marks.reduce(
    (left, mark) => left.flatMap((piece) => (piece.mark ? [piece] : cut(piece.text, mark))),
    whole,
  );
  return pieces.length > mostPieces ? whole : pieces;
}

const plain = (text: string) => ({ text, match: text });

function cut<Style>(text: string, mark: Mark<Style>): Piece<Style>[] {
  const pieces: Piece<Style>[] = [];
  let done = 0;
  for (const { start, end, shown } of mark.pattern(text)) {
    if (start > done) pieces.push(plain(text.slice(done, start)));
    const match = text.slice(start, end);
    pieces.push({ text: mark.shown?.(match) ?? shown, match, mark });
    done = end;
  }
  if (done < text.length) pieces.push(plain(text.slice(done)));
  return pieces;
}

interface Looks<Style> {
  link?: Look<Style>;
  boldItalic?: Look<Style>;
  bold?: Look<Style>;
  italic?: Look<Style>;
}

/** Patterns for messages, posts and questions, in order of priority. Patterns without a look are skipped. */
export function writtenMarks<Style>({ link, boldItalic, bold, italic }: Looks<Style>): Mark<Style>[] {
  const emphasis = boldItalic || bold || italic;
  const marks: [Pattern, Look<Style> | undefined][] = [
    [RichTextPatterns.FIND_NORMAL_LINK, link],
    [RichTextPatterns[emphasis ? "FIND_WITHOUT_HTTP" : "FIND_WITHOUT_ASTERISK_HTTP"], link],
    [RichTextPatterns.SEARCH_UNDERSCORE_ASTERIK_REGEX, boldItalic],
    [RichTextPatterns.SEARCH_ASTERIK_UNDERSCORE_REGEX, boldItalic],
    [RichTextPatterns.SEARCH_ASTERISKS_REGEX, bold],
    [RichTextPatterns.SEARCH_UNDERSCORES_REGEX, italic],
  ];
  return marks.flatMap(([pattern, look]) => (look ? [{ ...look, pattern }] : []));
}
