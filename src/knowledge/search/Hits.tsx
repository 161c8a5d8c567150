import { useEffect, useState } from "react";
import { FlatList, StyleSheet, Text } from "react-native";
import { BusyView, EmptyView, ListRow, radius, typography, WhenLoaded } from "../../components";
import Images from "../../components/Images";
import Picture from "../../components/Picture";
import { pictureAddress } from "../../core/device";
import { fontMaker } from "../../core/formatting";
import { Strings } from "../../core/texts";
import type { Hit, Index } from "./hostedSearch";
import { useHits } from "./useHits";

interface HitsProps {
  index: Index;
  text: string;
  onPress: (hit: Hit) => void;
}

/** Search results, updated with each letter typed. */
export function Hits({ index, text, onPress }: HitsProps) {
  const { answer, retry } = useHits(index, text);
  if (!answer) return <Waiting />;
  if (answer.failed) return <WhenLoaded ready={false} busy={false} failed onRetry={retry} />;
  return (
    <FlatList
      data={answer.hits}
      tabIndex={0}
      keyboardShouldPersistTaps="handled"
      keyExtractor={({ title }, place) => `${place} ${title}`}
      contentContainerStyle={styles.list}
      ListEmptyComponent={<EmptyView text={Strings.ORVELL_KNOWLEDGE_SCREEN.NO_RESULT_FOUND} />}
      renderItem={({ item }) => (
        <ListRow
          picture={
            <Picture
              of={pictureAddress(item.image_id)}
              otherwise={Images.NO_IMAGE_AVAILABLE}
              fit="cover"
              style={styles.picture}
            />
          }
          onPress={() => onPress(item)}
        >
          <Text style={typography.body}>
            {item.parts.map(({ text: part, isMatch }, place) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: the parts of one text have no other name
              <Text key={place} style={isMatch && styles.match}>
                {part}
              </Text>
            ))}
          </Text>
        </ListRow>
      )}
    />
  );
}

/** Delayed spinner: most responses arrive before it would be more than a flicker. */
function Waiting() {
  const [isLong, setLong] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setLong(true), 300);
    return () => clearTimeout(timer);
  }, []);
  return isLong && <BusyView />;
}

const styles = StyleSheet.create({
  list: { flexGrow: 1 },
  picture: { width: 48, height: 48, borderRadius: radius.s },
  match: fontMaker("bold") ?? {},
});
