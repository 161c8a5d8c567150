import { Pressable, StyleSheet, Text, View } from "react-native";
import { radius, space, Touchable, typography } from "../../components";
import Colors from "../../components/Colors";
import Images from "../../components/Images";
import Picture from "../../components/Picture";
import { pictureAddress } from "../../core/device";
import { formatDate } from "../../core/formatting";
import type { Resource } from "../../core/http";
import type { Article } from "../records";
import { CategoryLink } from "./CategoryLink";
import { Excerpt } from "./Excerpt";
import { useWays } from "./useWays";

interface ListedArticleProps {
  article: Resource<Article>;
  /** Without it the tag only tells. */
  openCategory?: (category: { id: string; slug: string }) => void;
  /** With picture and date. */
  isNews?: boolean;
}

/** An article on its category's page. */
export function ListedArticle({ article, openCategory, isNews = false }: ListedArticleProps) {
  const { openArticle } = useWays();
  const { title, intro, image_id, category_id, publication_date } = article.attributes ?? {};
  const open = () => openArticle(article);
  return (
    <View style={styles.row}>
      {isNews && (
        // For fingers; the title says and does the same.
        <Pressable onPress={open} aria-hidden tabIndex={-1} style={styles.picture}>
          <Picture
            of={pictureAddress(image_id, 1280)}
            otherwise={Images.NO_IMAGE_AVAILABLE}
            fit="cover"
            style={StyleSheet.absoluteFill}
          />
        </Pressable>
      )}
      <View style={styles.words}>
        {isNews && !!publication_date && (
          // News are dated in English in every language.
          <Text style={typography.small}>{formatDate(publication_date, "LL")}</Text>
        )}
        <CategoryLink id={category_id} onPress={openCategory} />
        <Touchable onPress={open}>
          <Text numberOfLines={2} style={typography.strong}>
            {title}
          </Text>
        </Touchable>
        <Excerpt html={intro} characters={60} />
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
  picture: {
    width: "30%",
    height: 80,
    borderRadius: radius.m,
    overflow: "hidden",
    backgroundColor: Colors.IMAGE_BACKGROUND_COLOR,
  },
  words: { flex: 1 },
});
