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

/** Every screen of the knowledge base hands this on to the next. */
export interface KnowledgeParams {
  /** Where the user came from: whoever came from home reads, everybody else can pick articles for a message. */
  screen: string;
}

export interface ArticleParams extends ArticleKey {
  /** For the header. */
  title: string;
}
export interface CategoryParams {
  id: string;
  slug: string;
  title: string;
}

/** An article's route parameters. */
export const paramsOf = ({ type = "", attributes }: Resource<Article>, title?: string): ArticleParams => {
  const { ARTICLE, NEWS_ARTICLE } = Strings.ORVELL_KNOWLEDGE_SCREEN;
  const isNews = type === Endpoints.NEWS_ARTICLES;
  return { type, slug: attributes?.slug ?? "", title: title ?? (isNews ? NEWS_ARTICLE : ARTICLE) };
};

/** From one screen of the knowledge base to the next, each a page of its own to come back to. */
export function useWays() {
  const navigation = useNavigation();
  const { screen } = useParams<"OrvellKnowledgeScreen">();
  const push = (...[name, params]: Way<"ArticleList" | "CategoryScreen">) => {
    // A second press comes while the first one's page slides in.
    if (navigation.isFocused()) navigation.dispatch(StackActions.push(name, { ...params, screen }));
  };
  return {
    /** `title`: another one for the header. */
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

/** Articles can be picked for the message that is being written. */
export function useIsCollecting() {
  const { screen } = useParams<"OrvellKnowledgeScreen">();
  const isOpen = useAppSelector(currentChannel) !== null;
  return isOpen && screen !== Constants.LANDING_SCREEN;
}
