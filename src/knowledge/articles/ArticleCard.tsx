import { memo } from "react";
import { Pressable, StyleSheet, Text, View } from "react-native";
import { radius, space, Touchable, typography } from "../../components";
import Colors from "../../components/Colors";
import Images from "../../components/Images";
import Picture from "../../components/Picture";
import { pictureAddress } from "../../core/device";
import type { Resource } from "../../core/http";
import { useLanguage } from "../../core/texts";
import type { Article } from "../records";
import { ArticleActions } from "./ArticleActions";
import { CategoryLink } from "./CategoryLink";
import { Excerpt } from "./Excerpt";
import { useWays } from "./useWays";

/** One article in a list: what it is about, how it begins, and what can be done with it from here. */
export const ArticleCard = memo(function ArticleCard({ article }: { article: Resource<Article> }) {
  useLanguage();
  const { openArticle, openCategory } = useWays();
  const { image_id, title, intro, category_id } = article.attributes ?? {};
  const open = () => openArticle(article);
  return (
    <View style={styles.card}>
      {/* For fingers; the title says and does the same. */}
      <Pressable onPress={open} aria-hidden tabIndex={-1} style={styles.picture}>
        <Picture
          of={pictureAddress(image_id, 1280)}
          otherwise={Images.NO_IMAGE_AVAILABLE}
          fit="cover"
          style={StyleSheet.absoluteFill}
        />
      </Pressable>
      <View style={styles.words}>
        <View style={styles.top}>
          <CategoryLink id={category_id} onPress={openCategory} />
          <View style={styles.actions}>
            <ArticleActions article={article} />
          </View>
        </View>
        <Touchable onPress={open} style={styles.title}>
          <Text numberOfLines={2} style={typography.strong}>
            {title}
          </Text>
        </Touchable>
        <Excerpt html={intro} characters={60} />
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
  picture: {
    width: "30%",
    height: 80,
    marginTop: space.s,
    borderRadius: radius.m,
    overflow: "hidden",
    backgroundColor: Colors.IMAGE_BACKGROUND_COLOR,
  },
  words: { flex: 1 },
  top: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", minHeight: 44 },
  actions: { flexGrow: 1, alignItems: "flex-end" },
  title: { minHeight: 32, paddingVertical: space.xs },
});
