import { memo } from "react";
import { StyleSheet, View } from "react-native";
import { space } from "../../components";
import Colors from "../../components/Colors";
import type { Resource } from "../../core/http";
import { useLanguage } from "../../core/texts";
import type { Article } from "../records";
import { ArticleActions } from "./ArticleActions";
import { ArticlePicture, ArticleWords } from "./ArticlePreview";
import { CategoryLink } from "./CategoryLink";
import { useWays } from "./useWays";

export const ArticleCard = memo(function ArticleCard({ article }: { article: Resource<Article> }) {
  useLanguage();
  const { openArticle, openCategory } = useWays();
  const open = () => openArticle(article);
  return (
    <View style={styles.card}>
      <ArticlePicture article={article} onPress={open} style={styles.picture} />
      <View style={styles.words}>
        <View style={styles.top}>
          <CategoryLink id={article.attributes?.category_id} onPress={openCategory} />
          <View style={styles.actions}>
            <ArticleActions article={article} listed />
          </View>
        </View>
        <ArticleWords article={article} onPress={open} style={styles.title} />
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  card: {
    flexDirection: "row",
    gap: space.s,
    padding: space.m,
    paddingTop: space.s,
    backgroundColor: Colors.WHITE,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Colors.SEPARATOR_COLOR,
  },
  picture: { marginTop: space.s },
  words: { flex: 1 },
  top: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", minHeight: 44 },
  actions: { flexGrow: 1, alignItems: "flex-end" },
  title: { minHeight: 32, paddingVertical: space.xs },
});
