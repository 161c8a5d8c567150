import type { ReactNode } from "react";
import { StyleSheet, Text, View } from "react-native";
import {
  Container,
  HtmlRenderer,
  inkOn,
  NoRows,
  PaginationSpinner,
  RetryLine,
  ScrollPage,
  space,
  typography,
} from "../../components";
import Colors from "../../components/Colors";
import { logEventForAnalytics } from "../../core/analytics";
import { type ListView, useList, useRecord } from "../../core/lists";
import { useParams, useSetParams } from "../../core/navigation";
import { Strings, useLanguage } from "../../core/texts";
import type { Category } from "../records";
import { getArticlesForCategories, getNewsArticlesForCategories } from "./articles";
import { CategoryRow } from "./CategoryRow";
import { colourOf, getCategory, getSubCategories } from "./categories";
import { ListedArticle } from "./ListedArticle";

type Way = (category: { id: string; slug: string }) => void;

/** A category with its articles. Sub-categories and the articles' other categories replace the page. */
export function CategoryScreen() {
  useLanguage();
  const setParams = useSetParams<"CategoryScreen">();
  const { id = "", slug = "" } = useParams<"CategoryScreen">();
  const goOnTo =
    (title: string): Way =>
    (category) => {
      logEventForAnalytics("open_category");
      setParams({ ...category, title });
    };
  const { CATEGORY, SUB_CATEGORY } = Strings.KNOWLEDGE;
  return (
    <Container>
      <CategoryPage
        key={id}
        id={id}
        slug={slug}
        openSubCategory={goOnTo(SUB_CATEGORY)}
        openCategory={goOnTo(CATEGORY)}
      />
    </Container>
  );
}

interface CategoryPageProps {
  id: string;
  slug: string;
  openSubCategory: Way;
  openCategory: Way;
}

function CategoryPage({ id, slug, openSubCategory, openCategory }: CategoryPageProps) {
  const itself = useList(getCategory, slug);
  const subCategories = useList(getSubCategories, id);
  const news = useList(getNewsArticlesForCategories, id);
  const articles = useList(getArticlesForCategories, id);
  // Usually loaded already, by another list.
  const held = useRecord("categories", id);
  const category = itself.rows[0] ?? held;
  if (!category) return <NoRows list={itself} emptyText={Strings.ORVELL_KNOWLEDGE_SCREEN.NO_RESULT_FOUND} />;

  const lists = [itself, subCategories, news, articles];
  const reload = () => Promise.all(lists.map((list) => list.reload()));
  const { SUB_CATEGORIES, LATEST_NEWS, TOP_ARTICLES } = Strings.ORVELL_KNOWLEDGE_SCREEN;
  // No link to the category that is open.
  const wayFrom = (categoryId?: number | null) => (String(categoryId) === id ? undefined : openCategory);
  const { description } = category.attributes ?? {};
  return (
    <>
      <Band category={category.attributes} />
      <ScrollPage onReload={reload} contentContainerStyle={styles.page}>
        {itself.failure && <RetryLine text={itself.failure.words} onPress={itself.reload} inset />}
        {!!description && <HtmlRenderer html={description} containerStyle={styles.description} />}
        <Part title={SUB_CATEGORIES} list={subCategories}>
          {subCategories.rows.map((row) => (
            <CategoryRow key={row.id} category={row} isSub onPress={openSubCategory} />
          ))}
        </Part>
        <Part title={LATEST_NEWS} list={news}>
          {news.rows.slice(0, 1).map((row) => (
            <ListedArticle
              key={row.id}
              article={row}
              openCategory={wayFrom(row.attributes?.category_id)}
              isNews
            />
          ))}
        </Part>
        <Part title={TOP_ARTICLES} list={articles}>
          {articles.rows.map((row) => (
            <ListedArticle key={row.id} article={row} openCategory={wayFrom(row.attributes?.category_id)} />
          ))}
        </Part>
        <PaginationSpinner animating={lists.some(({ isKnown, load }) => load !== null && !isKnown)} />
      </ScrollPage>
    </>
  );
}

function Band({ category = {} }: { category?: Partial<Category> }) {
  const colour = colourOf(category) ?? Colors.GRAY;
  return (
    <View style={[styles.band, { backgroundColor: colour }]}>
      <Text role="heading" numberOfLines={1} style={[typography.heading, { color: inkOn(colour) }]}>
        {category.title}
      </Text>
    </View>
  );
}

interface PartProps {
  title: string;
  list: ListView<unknown>;
  children: ReactNode;
}

/** Each section loads, and fails, independently. */
function Part({ title, list: { rows, failure, reload }, children }: PartProps) {
  if (rows.length === 0 && !failure) return null;
  return (
    <View>
      <Text role="heading" style={[typography.heading, styles.title]}>
        {title}
      </Text>
      {failure && <RetryLine text={failure.words} onPress={reload} inset />}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  band: { minHeight: 50, justifyContent: "center", paddingHorizontal: space.m },
  page: { paddingHorizontal: 0 },
  description: {
    marginHorizontal: space.m,
    paddingBottom: space.s,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Colors.SEPARATOR_COLOR,
  },
  title: { paddingHorizontal: space.m, paddingBottom: space.s },
});
