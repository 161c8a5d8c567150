import { StyleSheet, Text, View } from "react-native";
import { space, typography } from "../../components";
import Colors from "../../components/Colors";
import { formatDate } from "../../core/formatting";
import type { Resource } from "../../core/http";
import type { Article } from "../records";
import { ArticlePicture, ArticleWords } from "./ArticlePreview";
import { CategoryLink } from "./CategoryLink";
import { useWays } from "./useWays";

interface ListedArticleProps {
  article: Resource<Article>;
  /** Without it the tag isn't pressable. */
  openCategory?: (category: { id: string; slug: string }) => void;
  /** With picture and date. */
  isNews?: boolean;
}

/** An article on a category's page. */
export function ListedArticle({ article, openCategory, isNews = false }: ListedArticleProps) {
  const { openArticle } = useWays();
  const { category_id, publication_date } = article.attributes ?? {};
  const open = () => openArticle(article);
  return (
    <View style={styles.row}>
      {isNews && <ArticlePicture article={article} onPress={open} />}
      <View style={styles.words}>
        {isNews && !!publication_date && (
          // The dates of news are always in English.
          <Text style={typography.small}>{formatDate(publication_date, "LL")}</Text>
        )}
        <CategoryLink id={category_id} onPress={openCategory} />
        <ArticleWords article={article} onPress={open} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    gap: space.m,
    paddingHorizontal: space.m,
    paddingVertical: space.s,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Colors.SEPARATOR_COLOR,
  },
  words: { flex: 1 },
});
