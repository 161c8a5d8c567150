import { StyleSheet, Text } from "react-native";
import { Container, GlyphButton, inkOf, ListRow, PagedList, radius, typography } from "../../components";
import Images from "../../components/Images";
import Picture from "../../components/Picture";
import { pictureAddress } from "../../core/device";
import type { Resource } from "../../core/http";
import { useList, useRecord } from "../../core/lists";
import { navigationRef } from "../../core/navigation";
import { Strings, useLanguage } from "../../core/texts";
import type { Article } from "../records";
import { getMyArticle } from "./ownArticles";

/** The articles that the user has submitted, with the state of their review. */
export function ViewMyArticle() {
  useLanguage();
  return (
    <Container>
      <PagedList
        list={useList(getMyArticle)}
        emptyText={Strings.ACTIVITIES_SCREEN.NO_RECORD_FOUND}
        renderItem={({ item }) => <ViewMyArticleList article={item} />}
      />
    </Container>
  );
}

const reviews = {
  rejected: { word: "DECLINED", color: "#f76969" },
  flagged: { word: "PENDING", color: "#ff8d00" },
  published: { word: "PUBLISHED", color: "#8cc63f" },
} as const;
const reviewOf = (state = "") =>
  state === "rejected" || state === "flagged" ? reviews[state] : reviews.published;

function ViewMyArticleList({ article }: { article: Resource<Article> }) {
  const { image_id, title, category_id, state } = article.attributes ?? {};
  const category = useRecord("categories", category_id ?? undefined);
  const { word, color } = reviewOf(state);
  // The form loads the article by this id.
  const edit = () =>
    navigationRef.navigate("SubmitArticle", { edited: article.id ? { id: article.id } : undefined });
  return (
    <ListRow
      picture={
        <Picture
          of={pictureAddress(image_id, 1280)}
          otherwise={Images.NO_IMAGE_AVAILABLE}
          fit="cover"
          style={styles.picture}
        />
      }
      title={category?.attributes?.title}
      end={
        state === "flagged" && (
          <GlyphButton
            aria-label={Strings.formatString(Strings.KNOWLEDGE.EDIT, { title: title ?? "" })}
            glyph="pencil"
            onPress={edit}
          />
        )
      }
    >
      <Text style={typography.body}>{title}</Text>
      <Text style={[typography.small, { color: inkOf(color) }]}>{Strings.SUBMIT_ARTICLE_SCREEN[word]}</Text>
    </ListRow>
  );
}

const styles = StyleSheet.create({ picture: { width: 96, height: 80, borderRadius: radius.m } });
