import { memo } from "react";
import { StyleSheet, View } from "react-native";
import { ListRow, radius } from "../../components";
import Colors from "../../components/Colors";
import Picture from "../../components/Picture";
import { pictureAddress } from "../../core/device";
import type { Resource } from "../../core/http";
import type { Category } from "../records";
import { colourOf } from "./categories";
import { Excerpt } from "./Excerpt";

interface CategoryRowProps {
  category: Resource<Category>;
  /** A sub-category on the page of its parent. */
  isSub?: boolean;
  onPress: (category: { id: string; slug: string }) => void;
}

export const CategoryRow = memo(function CategoryRow({ category, isSub = false, onPress }: CategoryRowProps) {
  const { id = "", attributes = {} } = category;
  const { title, slug = "", description, icon_id } = attributes;
  return (
    <ListRow
      picture={
        <View style={[styles.disc, { backgroundColor: colourOf(attributes) }]}>
          <View style={styles.ring}>
            {icon_id && !isSub && (
              <Picture
                of={pictureAddress(icon_id)}
                otherwise={null}
                fit="cover"
                style={StyleSheet.absoluteFill}
              />
            )}
          </View>
        </View>
      }
      title={title}
      onPress={() => onPress({ id, slug })}
    >
      <Excerpt html={description} characters={isSub ? 60 : 90} />
    </ListRow>
  );
});

const styles = StyleSheet.create({
  disc: {
    width: 50,
    height: 50,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: radius.pill,
    backgroundColor: Colors.GRAY,
  },
  ring: {
    width: 36,
    height: 36,
    borderWidth: 2,
    borderColor: Colors.WHITE,
    borderRadius: radius.pill,
    overflow: "hidden",
  },
});
