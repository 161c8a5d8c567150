/*
 * Feeds a paged list from a made-up source of 25 rows, so loading, paging and a failed page can be
 * seen without a server. The list hook asks the source for pages, and the source answers in the
 * shape of a server reply.
 */
import { StyleSheet, Text, View } from "react-native";
import { noReply } from "../../core/http";
import { remoteList, useList } from "../../core/lists";
import { PagedList } from "../lists/PagedList";
import { space } from "../spacing";
import { typography } from "../typography";

const count = 25;
/**
 * Lives in the module, so the failure happens once per app load and not once per mount.
 */
let failuresLeft = 1;

/** The third page fails at first, to show the error state. */
const getGalleryRows = remoteList("GALLERY_ROWS", {
  async call(_: undefined, { page }) {
    await new Promise((resolve) => setTimeout(resolve, 400));
    // Takes the first two runs of digits in the page string as page number and size. If they are
    // missing, page 1 with size 0 gives no rows.
    const [number = 1, size = 0] = (page.match(/\d+/g) ?? []).map(Number);
    // The counter goes down only when page 3 is asked for, because && stops earlier for other
    // pages.
    if (number === 3 && failuresLeft-- > 0) throw noReply();
    // For page 3 with size 10 this is 20, so min(10, 5) leaves five rows with ids 21 to 25. Past
    // the end the length is negative, which Array.from treats as 0.
    const first = (number - 1) * size;
    const data = Array.from({ length: Math.min(size, count - first) }, (_, row) => ({
      type: "rows",
      id: `${first + row + 1}`,
    }));
    return { status: 200, headers: {}, data: { data, meta: { record_count: count } } };
  },
  pageSize: 10,
});

export function ListSection() {
  const list = useList(getGalleryRows);
  return (
    <View style={styles.list}>
      <PagedList
        list={list}
        renderItem={({ item }) => <Text style={[typography.body, styles.row]}>{`Row ${item.id}`}</Text>}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  list: { alignSelf: "stretch", height: 360 },
  row: { padding: space.m },
});
