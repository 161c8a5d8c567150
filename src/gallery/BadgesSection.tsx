import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { Badges } from "../achievements";
import { useAppDispatch } from "../core/state";

// Fixed height, as the list scrolls by itself.
const styles = StyleSheet.create({ page: { alignSelf: "stretch", height: 640 } });

const projectUserId = "gallery";
const badge = (id: string, date?: string) => ({
  type: "badges",
  id,
  attributes: { title: `Badge ${id}`, date, earned_percentage: 40 },
});
const earned = [badge("1", "2026-03-01T10:00:00Z"), badge("2", "2026-03-09T10:00:00Z")];
const available = [badge("4"), badge("3")];

/** Mock data, as nobody is signed in here. */
export function BadgesSection() {
  const dispatch = useAppDispatch();
  useEffect(() => {
    for (const [name, rows] of [
      ["EARNED_BATCH", earned],
      ["AVAILABLE_BATCH", available],
    ] as const) {
      const keys = rows.map(({ type, id }) => `${type}/${id}`);
      const changes = { keys, pages: 1, count: rows.length };
      dispatch({ type: "LIST_CHANGED", name: name + JSON.stringify(projectUserId), changes, records: rows });
    }
  }, [dispatch]);
  return (
    <View style={styles.page}>
      <Badges projectUserId={projectUserId} />
    </View>
  );
}
