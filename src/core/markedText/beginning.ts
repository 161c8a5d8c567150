import { characters } from "../formatting";
import type { Piece } from "./markedPieces";

/** As much of the text as has room, without half an emoji at its end. */
function wholeCharacters(text: string, room: number): string {
  let end = 0;
  for (const { length } of characters(text.slice(0, room + 1))) {
    if (end + length > room) break;
    end += length;
  }
  return text.slice(0, end);
}

/**
 * The first part of a text, with `room` for so many letters as they were typed. A link that the cut splits still
 * opens its whole address; other marks need their end to count.
 */
export function beginning<Style>(pieces: readonly Piece<Style>[], room: number): Piece<Style>[] {
  const shown: Piece<Style>[] = [];
  let left = room;
  for (const piece of pieces) {
    if (piece.match.length > left) {
      const text = wholeCharacters(piece.match, left);
      return text ? [...shown, piece.mark?.press ? { ...piece, text } : { text, match: text }] : shown;
    }
    shown.push(piece);
    left -= piece.match.length;
  }
  return shown;
}
