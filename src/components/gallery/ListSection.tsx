import { useCallback, useEffect, useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { mayHavePage, withPage } from "../../core/paging";
import { PagedList } from "../lists/PagedList";
import { space } from "../spacing";
import { typography } from "../typography";

const pageSize = 10;
const count = 25;

const askPage = async (page: number) => {
  await new Promise((resolve) => setTimeout(resolve, 400));
  const first = (page - 1) * pageSize;
  return Array.from({ length: Math.min(pageSize, count - first) }, (_, row) => ({ id: first + row + 1 }));
};

export function ListSection() {
  const [{ rows, page }, setHeld] = useState({ rows: [] as { id: number }[], page: 0 });
  const load = useCallback(async (next: number) => {
    const found = await askPage(next);
    setHeld((held) => ({ rows: withPage(held.rows, next, found), page: next }));
  }, []);
  useEffect(() => {
    load(1);
  }, [load]);
  return (
    <View style={styles.list}>
      <PagedList
        data={rows}
        more={mayHavePage({ nextPage: page + 1, pageSize, count })}
        onNextPage={() => load(page + 1)}
        onReload={() => load(1)}
        keyExtractor={({ id }) => `${id}`}
        renderItem={({ item }) => <Text style={[typography.body, styles.row]}>{`Row ${item.id}`}</Text>}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  list: { alignSelf: "stretch", height: 360 },
  row: { padding: space.m },
});
