import { StyleSheet } from "react-native";
import { HtmlRenderer, typography } from "../../components";

interface ExcerptProps {
  html?: string;
  characters: number;
}

export const Excerpt = ({ html, characters }: ExcerptProps) => (
  <HtmlRenderer html={html} numberOfWords={characters} baseFontStyle={small} />
);

const small = StyleSheet.flatten(typography.small) ?? undefined;
