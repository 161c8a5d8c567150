import { useState } from "react";
import { shallowEqual } from "react-redux";
import { CheckList, ChipField, ChoiceBox } from "../../components";
import type { Resource } from "../../core/http";
import { recordOf } from "../../core/lists";
import { type RootState, useAppSelector } from "../../core/state";
import { Strings } from "../../core/texts";
import { toggled } from "../../core/toggled";
import type { Category } from "../records";
import { type Draft, withCategory } from "./draft";

type CategoryRecord = Resource<Category>;

const linksOf = ({ relationships }: CategoryRecord) => [relationships?.subcategories?.data ?? []].flat();
const subCategoriesOf = (state: RootState, category: CategoryRecord | undefined) =>
  (category ? linksOf(category) : [])
    .map(({ id }) => recordOf(state, "categories", id))
    .filter((each) => each !== undefined);

interface CategoryFieldsProps {
  categories: readonly CategoryRecord[];
  draft: Draft;
  change: (how: (draft: Draft) => Draft) => void;
}

/** Only categories with sub-categories can be chosen, then any of their sub-categories. */
export function CategoryFields({ categories, draft, change }: CategoryFieldsProps) {
  const [open, setOpen] = useState<"categories" | "subCategories" | null>(null);
  const category = categories.find(({ id }) => id === draft.categoryId);
  const subCategories = useAppSelector((state) => subCategoriesOf(state, category), shallowEqual);
  const { subCategoryIds } = draft;
  const tick = (ids: readonly string[]) => change((held) => ({ ...held, subCategoryIds: ids }));
  const toggle = (id: string) => tick(toggled(subCategoryIds, id));
  const allIds = subCategories.map(({ id = "" }) => id);
  const areAll = allIds.every((id) => subCategoryIds.includes(id));
  const entry = ({ id = "", attributes }: CategoryRecord, checked: boolean) => ({
    id,
    name: attributes?.title ?? "",
    checked,
  });
  const close = () => setOpen(null);
  const { SELECT_CATEGORY, SELECT_CATEGORIES, SELECT_SUB_CATEGORIES } = Strings.PLACEHOLDERS;
  return (
    <>
      <ChoiceBox
        label={SELECT_CATEGORY}
        placeholder={SELECT_CATEGORY}
        chosen={category?.attributes?.title}
        onPress={() => setOpen("categories")}
      />
      {category && (
        <ChipField
          label={SELECT_SUB_CATEGORIES}
          chosen={subCategories
            .filter(({ id = "" }) => subCategoryIds.includes(id))
            .map((each) => entry(each, true))}
          onRemove={toggle}
          onPress={() => setOpen("subCategories")}
        />
      )}
      {open === "categories" && (
        <CheckList
          title={SELECT_CATEGORIES}
          entries={categories
            .filter((each) => linksOf(each).length > 0)
            .map((each) => entry(each, each.id === draft.categoryId))}
          onPress={({ id }) => change((held) => withCategory(held, id))}
          onClose={close}
        />
      )}
      {open === "subCategories" && (
        <CheckList
          title={SELECT_SUB_CATEGORIES}
          entries={subCategories.map((each) => entry(each, subCategoryIds.includes(each.id ?? "")))}
          onPress={({ id }) => toggle(id)}
          all={{ checked: areAll, onPress: () => tick(areAll ? [] : allIds) }}
          onClose={close}
        />
      )}
    </>
  );
}
