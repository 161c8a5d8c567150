const besideText = 170;
const letter = 8;
const fewLetters = 12;

/**
 * Whether the text would take more than two lines beside the buttons, or a line there would be too short for a word.
 */
export function needsWholeWidth(
  text: string,
  { width, fontScale }: { width: number; fontScale: number },
): boolean {
  const lettersInLine = (width - besideText) / (letter * fontScale);
  if (lettersInLine < fewLetters) return true;
  const lines = text.split("\n").map((line) => Math.max(1, Math.ceil(line.length / lettersInLine)));
  return lines.reduce((sum, count) => sum + count, 0) > 2;
}
