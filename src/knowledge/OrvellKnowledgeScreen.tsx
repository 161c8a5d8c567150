import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { Container, Dropdown, PagedList, SearchField, space, type Tab, Tabs } from "../components";
import { logEventForAnalytics } from "../core/analytics";
import type { Resource } from "../core/http";
import { type ListView, useList } from "../core/lists";
import { useSingleRun } from "../core/running";
import { useAppDispatch } from "../core/state";
import { Strings, useLanguage } from "../core/texts";
import { ArticleCard } from "./articles/ArticleCard";
import { getArticles } from "./articles/articles";
import { CategoryRow } from "./articles/CategoryRow";
import { getEssentialCategories, getNonEssentialCategories } from "./articles/categories";
import { useWays } from "./articles/useWays";
import type { Category } from "./records";
import { Hits } from "./search/Hits";
import type { Hit, Index } from "./search/hostedSearch";
import { getCategorySearchedDataPayload, getSearchedDataPayload, pickTitled } from "./search/lookUp";

/** Entrance to the knowledge base: recommended articles or all categories, with a search for each. */
export function OrvellKnowledgeScreen() {
  useLanguage();
  const [shown, setShown] = useState<Index>("articles");
  const [text, setText] = useState("");
  const [openHit, isOpening] = useSingleRun(useOpenHit(shown));
  const { FEATURED_ARTICLES, CATEGORIES } = Strings.ORVELL_KNOWLEDGE_SCREEN;

  function choose(place: number) {
    const next = place === 0 ? "articles" : "categories";
    if (next !== shown) logEventForAnalytics(next === "articles" ? "open_article" : "open_category");
    setShown(next);
    setText("");
  }
  const open = (hit: Hit) => {
    setText("");
    openHit(hit);
  };
  const isSearching = text !== "";
  return (
    <Container fetching={isOpening}>
      <View style={styles.top}>
        <Dropdown
          data={[FEATURED_ARTICLES, CATEGORIES]}
          defaultValue={shown === "articles" ? FEATURED_ARTICLES : CATEGORIES}
          onChangeHandler={choose}
        />
        <SearchField text={text} onChangeText={setText} />
      </View>
      {isSearching && <Hits key={shown} index={shown} text={text} onPress={open} />}
      {shown === "articles" ? <FeaturedArticles hidden={isSearching} /> : <Categories hidden={isSearching} />}
    </Container>
  );
}

function useOpenHit(index: Index) {
  const dispatch = useAppDispatch();
  const { openArticle, openCategory } = useWays();
  return async ({ title }: Hit) => {
    if (index === "categories") {
      const category = dispatch(pickTitled(await dispatch(getCategorySearchedDataPayload(title)), title));
      if (category) openCategory({ id: category.id ?? "", slug: category.attributes?.slug ?? "" });
      return;
    }
    const article = dispatch(pickTitled(await dispatch(getSearchedDataPayload(title)), title));
    if (article) openArticle(article, Strings.ORVELL_KNOWLEDGE_SCREEN.FEATURED_ARTICLES);
  };
}

interface Body {
  /** True while search results are shown. Stays mounted, so that loaded data is kept. */
  hidden: boolean;
}

function FeaturedArticles({ hidden }: Body) {
  const articles = useList(getArticles);
  return hidden ? null : (
    <PagedList list={articles} renderItem={({ item }) => <ArticleCard article={item} />} />
  );
}

function Categories({ hidden }: Body) {
  const { openCategory } = useWays();
  const { ESSENTIALS, SUBJECT } = Strings.ORVELL_KNOWLEDGE_SCREEN;
  const tab = (key: string, title: string, list: ListView<Resource<Category>>): Tab<string> => ({
    key,
    title,
    page: (
      <PagedList
        list={list}
        renderItem={({ item }) => <CategoryRow category={item} onPress={openCategory} />}
      />
    ),
  });
  const tabs = [
    tab("first", ESSENTIALS, useList(getEssentialCategories)),
    tab("second", SUBJECT, useList(getNonEssentialCategories)),
  ];
  return hidden ? null : <Tabs tabs={tabs} />;
}

const styles = StyleSheet.create({ top: { gap: space.s, padding: space.m, paddingTop: space.s } });
