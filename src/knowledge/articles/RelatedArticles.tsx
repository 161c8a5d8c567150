import { useMemo } from "react";
import { StyleSheet, Text, View } from "react-native";
import { plainText, space, Touchable, typography } from "../../components";
import Colors from "../../components/Colors";
import { logEventForAnalytics } from "../../core/analytics";
import type { Resource } from "../../core/http";
import { useList } from "../../core/lists";
import { Strings } from "../../core/texts";
import type { Article } from "../records";
import { getRelatedNewsArticle } from "./articles";
import { CategoryLink } from "./CategoryLink";
import { excerpt, shuffled } from "./related";
import { useWays } from "./useWays";

interface RelatedArticlesProps {
  to: Resource<Article>;
  onOpen: (article: Resource<Article>) => void;
}

/** Up to three other articles of the same category. */
export function RelatedArticles({ to, onOpen }: RelatedArticlesProps) {
  const { rows } = useList(getRelatedNewsArticle, String(to.attributes?.category_id));
  const candidates = rows.filter(({ id, type }) => id !== to.id || type !== to.type).slice(0, 3);
  // Stable key: the order changes only with the articles, not on each render.
  const ids = candidates.map(({ id }) => id).join();
  const order = useMemo(() => shuffled(ids.split(",")), [ids]);
  if (candidates.length === 0) return null;
  return (
    <View style={styles.block}>
      <Text role="heading" style={typography.heading}>
        {Strings.ORVELL_KNOWLEDGE_SCREEN.RELATED_ARTICLES}
      </Text>
      {order.map((id) => {
        const article = candidates.find((each) => each.id === id);
        return article && <RelatedArticle key={id} article={article} onOpen={onOpen} />;
      })}
    </View>
  );
}

function RelatedArticle({
  article,
  onOpen,
}: { article: Resource<Article> } & Pick<RelatedArticlesProps, "onOpen">) {
  const { openCategory } = useWays();
  const { title, intro, category_id } = article.attributes ?? {};
  const beginning = excerpt(plainText(intro));
  const open = () => {
    logEventForAnalytics("open_article");
    onOpen(article);
  };
  return (
    <View style={styles.row}>
      <CategoryLink id={category_id} onPress={openCategory} />
      <Touchable onPress={open} style={styles.words}>
        <Text numberOfLines={2} style={typography.strong}>
          {title}
        </Text>
        {beginning !== "" && <Text style={typography.small}>{beginning}</Text>}
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: space.s, marginTop: space.m },
  row: {
    paddingVertical: space.s,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: Colors.SEPARATOR_COLOR,
  },
  words: { justifyContent: "flex-start" },
});
