import { StyleSheet } from "react-native";
import { CategoryTag, Touchable } from "../../components";
import { useRecord } from "../../core/lists";
import { colourOf } from "./categories";

interface CategoryLinkProps {
  id: number | null | undefined;
  /** Without it the tag isn't pressable. */
  onPress?: (category: { id: string; slug: string }) => void;
}

/** An article's category as a link to its page. Renders nothing until the category is loaded. */
export function CategoryLink({ id, onPress }: CategoryLinkProps) {
  const { attributes } = useRecord("categories", id ?? undefined) ?? {};
  const { title, slug = "" } = attributes ?? {};
  if (!title) return null;
  const tag = <CategoryTag title={title} color={colourOf(attributes)} />;
  if (!onPress) return tag;
  return (
    <Touchable aria-label={title} onPress={() => onPress({ id: String(id), slug })} style={styles.link}>
      {tag}
    </Touchable>
  );
}

const styles = StyleSheet.create({ link: { flexShrink: 1 } });
