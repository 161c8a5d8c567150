import { Pressable, StyleSheet, Text } from "react-native";
import { radius, Touchable, type TouchableProps, typography } from "../../components";
import Colors from "../../components/Colors";
import Images from "../../components/Images";
import Picture from "../../components/Picture";
import { pictureAddress } from "../../core/device";
import type { Resource } from "../../core/http";
import type { Article } from "../records";
import { Excerpt } from "./Excerpt";

interface PreviewProps extends Pick<TouchableProps, "style"> {
  article: Resource<Article>;
  onPress: () => void;
}

/** Hidden from screen readers: the title has the same action. */
export const ArticlePicture = ({ article, onPress, style }: PreviewProps) => (
  <Pressable onPress={onPress} aria-hidden tabIndex={-1} style={[styles.picture, style]}>
    <Picture
      of={pictureAddress(article.attributes?.image_id, 1280)}
      otherwise={Images.NO_IMAGE_AVAILABLE}
      fit="cover"
      style={StyleSheet.absoluteFill}
    />
  </Pressable>
);

/** The title, which opens the article, and an excerpt. */
export const ArticleWords = ({ article, onPress, style }: PreviewProps) => (
  <>
    <Touchable onPress={onPress} style={style}>
      <Text numberOfLines={2} style={typography.strong}>
        {article.attributes?.title}
      </Text>
    </Touchable>
    <Excerpt html={article.attributes?.intro} characters={60} />
  </>
);

const styles = StyleSheet.create({
  picture: {
    width: "30%",
    height: 80,
    borderRadius: radius.m,
    overflow: "hidden",
    backgroundColor: Colors.IMAGE_BACKGROUND_COLOR,
  },
});
