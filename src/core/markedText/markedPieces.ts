import { type Pattern, RichTextPatterns } from "./patterns";

/** How the stretches of one pattern look, and what pressing one of them does. */
interface Look<Style> {
  style?: Style;
  press?: (match: string) => void;
  /** What stands in place of the match; otherwise the match without its marks. */
  shown?: (match: string) => string;
}

export interface Mark<Style> extends Look<Style> {
  pattern: Pattern;
}

/** A part of a text as it is drawn: plain, or taken by a mark. */
export interface Piece<Style> {
  text: string;
  /** What the writer typed. */
  match: string;
  mark?: Mark<Style>;
}

// Nobody honestly marks this much, and drawing it would freeze a phone.
const mostPieces = 1000;

/** Cuts a text into pieces. The marks are tried in order: a later one sees only what earlier ones left. */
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

/** The marks of messages, posts and questions, in their order. A look left out is not searched for. */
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
