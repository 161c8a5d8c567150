import { StackActions, useNavigation } from "@react-navigation/native";
import { logEventForAnalytics } from "../../core/analytics";
import { Constants } from "../../core/Constants";
import { Endpoints } from "../../core/Endpoints";
import type { Resource } from "../../core/http";
import { useParams, type Way } from "../../core/navigation";
import { useAppSelector } from "../../core/state";
import { Strings } from "../../core/texts";
import { currentChannel } from "../../messaging/data";
import type { Article } from "../records";
import type { ArticleKey } from "./articles";

/** Passed on from each screen of the knowledge base to the next. */
export interface KnowledgeParams {
  /** The screen that the user came from. Articles can be attached to a message unless it was home. */
  screen: string;
}

export interface ArticleParams extends ArticleKey {
  /** Title of the header. */
  title: string;
}
export interface CategoryParams {
  id: string;
  slug: string;
  title: string;
}

export const paramsOf = ({ type = "", attributes }: Resource<Article>, title?: string): ArticleParams => {
  const { ARTICLE, NEWS_ARTICLE } = Strings.ORVELL_KNOWLEDGE_SCREEN;
  const isNews = type === Endpoints.NEWS_ARTICLES;
  return { type, slug: attributes?.slug ?? "", title: title ?? (isNews ? NEWS_ARTICLE : ARTICLE) };
};

/** Navigation between the screens of the knowledge base. Each is pushed, so that the user can go back to it. */
export function useWays() {
  const navigation = useNavigation();
  const { screen } = useParams<"OrvellKnowledgeScreen">();
  const push = (...[name, params]: Way<"ArticleList" | "CategoryScreen">) => {
    // Ignores a double press during the transition.
    if (navigation.isFocused()) navigation.dispatch(StackActions.push(name, { ...params, screen }));
  };
  return {
    /** `title` replaces the default one in the header. */
    openArticle(article: Resource<Article>, title?: string) {
      logEventForAnalytics("open_article");
      push("ArticleList", paramsOf(article, title));
    },
    openCategory(category: { id: string; slug: string }) {
      logEventForAnalytics("open_category");
      push("CategoryScreen", { ...category, title: Strings.KNOWLEDGE.CATEGORY });
    },
  };
}

/** Whether articles can be attached to the message that is being written. */
export function useIsCollecting() {
  const { screen } = useParams<"OrvellKnowledgeScreen">();
  const isOpen = useAppSelector(currentChannel) !== null;
  return isOpen && screen !== Constants.LANDING_SCREEN;
}
