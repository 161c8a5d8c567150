import { shallowEqual } from "react-redux";
import { recordOf } from "../../core/lists";
import { useAppSelector } from "../../core/state";
import { Strings } from "../../core/texts";

/** The titles of an activity's categories. Skips those that aren't loaded. */
export const useCategoryTitles = (ids: readonly (string | number)[] = []): string[] =>
  useAppSelector(
    (state) => ids.flatMap((id) => recordOf(state, "categories", id)?.attributes?.title || []),
    shallowEqual,
  );

/** The first two titles and the number of the others. */
export function categoryLine(titles: readonly string[]): string {
  const shown = titles.slice(0, 2).join(", ");
  const count = titles.length - 2;
  return count > 0 ? Strings.formatString(Strings.ACTIVITY.MORE_CATEGORIES, { titles: shown, count }) : shown;
}
