import { type ReactElement, useState } from "react";
import { FlatList, StyleSheet, View } from "react-native";
import { Strings, useLanguage } from "../../core/texts";
import Colors from "../Colors";
import { CheckBox } from "../fields/CheckBox";
import { SearchField } from "../fields/SearchField";
import { space } from "../spacing";
import { Popup } from "./Popup";
import { PopupHeader } from "./PopupHeader";

interface CheckListEntry {
  id: string;
  name?: string;
  checked: boolean;
}

interface CheckListProps {
  title: string;
  /** Controlled: ticks change only with this property. */
  entries: CheckListEntry[];
  /** `place`: index in the list as displayed. */
  onPress: (entry: CheckListEntry, place: number) => void;
  /** Adds a "select all" row, which the search doesn't filter out. */
  all?: { checked: boolean; onPress: () => void };
  /** Shown if there are no entries at all. */
  instead?: ReactElement;
  /** Only the close button calls this. */
  onClose: () => void;
}

/** A searchable pop-up list with checkboxes. Mount it to open it, so that each opening starts without a search. */
export function CheckList({ title, entries, onPress, all, instead, onClose }: CheckListProps) {
  useLanguage();
  const [text, setText] = useState("");
  const words = text.toLowerCase();
  const shown = words ? entries.filter(({ name }) => name?.toLowerCase().includes(words)) : entries;
  return (
    <Popup visible label={title} style={styles.card}>
      <PopupHeader title={title} onClose={onClose} />
      {all && (
        <CheckBox checked={all.checked} onPress={all.onPress} style={[styles.row, styles.line]}>
          {Strings.COMMUNITIES_SCREEN.SELECT_ALL}
        </CheckBox>
      )}
      <SearchField text={text} onChangeText={setText} style={styles.search} />
      <FlatList
        data={shown}
        keyExtractor={({ id }) => id}
        bounces={false}
        keyboardShouldPersistTaps="handled"
        tabIndex={0}
        ItemSeparatorComponent={Line}
        ListEmptyComponent={entries.length === 0 ? instead : undefined}
        renderItem={({ item, index }) => (
          <CheckBox checked={item.checked} onPress={() => onPress(item, index)} style={styles.row}>
            {item.name ?? ""}
          </CheckBox>
        )}
      />
    </Popup>
  );
}

const Line = () => <View style={styles.line} />;

const styles = StyleSheet.create({
  card: { height: "70%" },
  row: { paddingHorizontal: space.m },
  line: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: Colors.CHANNEL_SEPARATOR_COLOR },
  search: { margin: space.s },
});
