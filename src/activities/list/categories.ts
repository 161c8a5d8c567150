import { shallowEqual } from "react-redux";
import { recordOf } from "../../core/lists";
import { useAppSelector } from "../../core/state";
import { Strings } from "../../core/texts";

/** The names of an activity's categories, as far as they are known. */
export const useCategoryTitles = (ids: readonly (string | number)[] = []): string[] =>
  useAppSelector(
    (state) =>
      ids.flatMap((id) => recordOf<{ title: string }>(state, "categories", id)?.attributes?.title || []),
    shallowEqual,
  );

/** Two names, and how many more there are. */
export function categoryLine(titles: readonly string[]): string {
  const { AND, MORE } = Strings.ACTIVITIES_SCREEN;
  const shown = titles.slice(0, 2).join(", ");
  return titles.length > 2 ? `${shown}, ${AND} ${titles.length - 2} ${MORE}` : shown;
}
