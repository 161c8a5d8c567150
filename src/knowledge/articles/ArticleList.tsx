import { StyleSheet, Text, View } from "react-native";
import {
  Container,
  HtmlRenderer,
  NoRows,
  PagePicture,
  RetryLine,
  ScrollPage,
  space,
  typography,
} from "../../components";
import Colors from "../../components/Colors";
import { pictureAddress } from "../../core/device";
import type { Resource } from "../../core/http";
import { useList } from "../../core/lists";
import { useParams, useSetParams } from "../../core/navigation";
import { Strings, useLanguage } from "../../core/texts";
import type { Article, Section } from "../records";
import { ArticleActions } from "./ArticleActions";
import { type ArticleKey, openArticle } from "./articles";
import { RelatedArticles } from "./RelatedArticles";
import { paramsOf } from "./useWays";

/** The page of one article or news article. Related articles replace it. */
export function ArticleList() {
  useLanguage();
  const { type = "", slug = "" } = useParams<"ArticleList">();
  return (
    <Container>
      <ArticlePage key={`${type}/${slug}`} type={type} slug={slug} />
    </Container>
  );
}

function ArticlePage(address: ArticleKey) {
  const setParams = useSetParams<"ArticleList">();
  const parts = useList(openArticle, address);
  const [article, ...sections] = parts.rows;
  if (!article) return <NoRows list={parts} />;
  const { title, image_id, intro, body, category_id } = article.attributes ?? {};
  return (
    <ScrollPage onReload={parts.reload} contentContainerStyle={styles.page}>
      {parts.failure && <RetryLine text={parts.failure.words} onPress={parts.reload} />}
      <Text role="heading" style={typography.title}>
        {title}
      </Text>
      <WidePicture id={image_id} label={Strings.KNOWLEDGE.ARTICLE_PICTURE} />
      <ArticleActions article={article} />
      <HtmlRenderer html={intro} />
      {!!body && (
        <View style={styles.part}>
          <HtmlRenderer html={body} />
        </View>
      )}
      {!!category_id && sections.map((section) => <SectionPart key={section.id} section={section} />)}
      {!!category_id && (
        <RelatedArticles
          to={article}
          onOpen={(other) => setParams(paramsOf(other, Strings.ORVELL_KNOWLEDGE_SCREEN.ARTICLE))}
        />
      )}
    </ScrollPage>
  );
}

function SectionPart({ section }: { section: Resource<Article & Section> }) {
  const { title, image_id, body } = section.attributes ?? {};
  return (
    <View style={styles.part}>
      {!!title && (
        <Text role="heading" style={typography.heading}>
          {title}
        </Text>
      )}
      <WidePicture id={image_id} label={title} />
      <HtmlRenderer html={body} />
    </View>
  );
}

const WidePicture = ({ id, label }: { id?: string | null; label?: string }) =>
  id ? <PagePicture of={pictureAddress(id, 1280)} label={label} /> : null;

const styles = StyleSheet.create({
  // Limits the line length for readability.
  page: { width: "100%", maxWidth: 680, alignSelf: "center", gap: space.m },
  part: {
    gap: space.s,
    paddingTop: space.m,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: Colors.SEPARATOR_COLOR,
  },
});
