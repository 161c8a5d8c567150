import { characters } from "../formatting";
import type { Piece } from "./markedPieces";

/** Cuts a text without splitting an emoji. */
function wholeCharacters(text: string, room: number): string {
  let end = 0;
  for (const { length } of characters(text.slice(0, room + 1))) {
    if (end + length > room) break;
    end += length;
  }
  return text.slice(0, end);
}

/** Shortens a text to `room` characters, counted as typed. A link cut in the middle still opens its full address. */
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
