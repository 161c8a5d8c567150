import { formatDate, type Moment } from "../../core/formatting";
import type { Moods } from "../records";

export interface Mood {
  /** In milliseconds. */
  time: number;
  /** From 1 to 5. */
  value: number;
}

/** Maximum number of marks on the chart. More would overlap. */
const mostShown = 27;

/** The newest moods of a goal, oldest first. */
export const newestMoods = (moods: Moods | null | undefined): Mood[] =>
  Object.entries(moods ?? {})
    .map(([seconds, value]) => ({ time: Number(seconds) * 1000, value: Math.min(5, Number(value)) }))
    .filter(({ time, value }) => Number.isFinite(time) && value >= 1)
    .sort((one, other) => one.time - other.time)
    .slice(-mostShown);

/** For example "May 01' 24", whatever the language. */
export const moodDay = (time: Moment) => formatDate(time, "MMM DD[' ]YY");

export interface Point {
  x: number;
  y: number;
}

/** Maps the moods to points in the chart. The scale goes up to 7 so that the highest mood isn't cut off. */
export function pointsOf(moods: readonly Mood[], width: number, height: number): Point[] {
  const step = width / Math.max(1, moods.length - 1);
  return moods.map(({ value }, place) => ({
    x: moods.length === 1 ? width : place * step,
    y: height - (height * value) / 7,
  }));
}

/** A smooth curve through all points that never goes above or below them. */
export function curveThrough([first, ...others]: readonly Point[]): string {
  if (!first) return "";
  let before = first;
  const pieces = others.map((point) => {
    const middle = (before.x + point.x) / 2;
    const piece = `C${middle},${before.y} ${middle},${point.y} ${point.x},${point.y}`;
    before = point;
    return piece;
  });
  return `M${first.x},${first.y}${pieces.join("")}`;
}
