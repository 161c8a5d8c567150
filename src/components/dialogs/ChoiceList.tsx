/*
 * Shows choices in a pop-up, in sections of which at most one named section is expanded at a time.
 * `chosen` decides which section starts open and which row is marked. Once that row has its
 * layout, `showChosen` scrolls to it by means of the three refs. Pressing a row runs `choose`,
 * which closes the list and reports the choice.
 */
import { type ComponentRef, useRef, useState } from "react";
import { ScrollView, StyleSheet, Text, View } from "react-native";
import { Strings } from "../../core/texts";
import { Touchable } from "../buttons/Touchable";
import Colors from "../Colors";
import { Icon } from "../icons/Icon";
import { space, touchSize } from "../spacing";
import { typography } from "../typography";
import { DialogButtons, useSteps } from "./DialogButtons";
import { Popup } from "./Popup";

export interface Choice<Id> {
  id: Id;
  name: string;
}
/** A group of entries that expands and collapses. Without a name, the entries are always visible. */
export interface ChoiceSection<Id> {
  /**
   * Has to be unique in the list, since it is compared with `open` and serves as the key.
   */
  id: number;
  name?: string;
  children: Choice<Id>[];
}

interface ChoiceListProps<Id> {
  title: string;
  /**
   * The name of a choice, not its id. Choices with equal names would all be marked.
   */
  chosen?: string;
  sections: ChoiceSection<Id>[];
  onChoose: (choice: Choice<Id>) => void;
  close: () => void;
}

/** A pop-up list for a single choice. Closes after the choice. */
export function ChoiceList<Id extends string | number | null>({
  title,
  chosen,
  sections,
  onChoose,
  close,
}: ChoiceListProps<Id>) {
  // Compares the untrimmed names, like the rows below, although they are displayed trimmed.
  const holdsChosen = ({ children }: ChoiceSection<Id>) => children.some(({ name }) => name === chosen);
  // Worked out once on mounting. If no section holds the choice, this is undefined and all named
  // sections start collapsed.
  const [open, setOpen] = useState(() => sections.find(holdsChosen)?.id);
  const list = useRef<ComponentRef<typeof ScrollView>>(null);
  const rows = useRef<ComponentRef<typeof View>>(null);
  // Attached only to the marked row, so it is null while that row's section is collapsed.
  const chosenRow = useRef<ComponentRef<typeof View>>(null);
  // Runs on each layout of the marked row, thus also when its section is expanded again. It
  // measures against `rows`, the scrolled content, so the current scroll position doesn't matter.
  // Stopping two touch sizes above the row keeps some of what precedes it in view: with a size of
  // 48, a row at 480 scrolls to 384.
  const showChosen = () => {
    if (!rows.current) return;
    chosenRow.current?.measureLayout(rows.current, (_, top) =>
      list.current?.scrollTo({ y: top - 2 * touchSize, animated: false }),
    );
  };
  // Closes first, so that this `close` can't undo something that the caller opens in `onChoose`.
  const choose = (choice: Choice<Id>) => {
    close();
    onChoose(choice);
  };
  const steps = useSteps();
  return (
    <Popup visible label={title} onBack={close} onPressOutside={close}>
      <Text role="heading" style={[typography.heading, styles.title]}>
        {title}
      </Text>
      <ScrollView ref={list} style={styles.list}>
        <View ref={rows}>
          {sections.map((section) => (
            <View key={section.id}>
              {section.name && (
                <Heading
                  name={section.name}
                  open={open === section.id}
                  onPress={() => setOpen(open === section.id ? undefined : section.id)}
                />
              )}
              {(!section.name || open === section.id) &&
                section.children.map((choice) => (
                  <Touchable
                    key={choice.id}
                    {...(choice.name === chosen && { ref: chosenRow, onLayout: showChosen })}
                    role="radio"
                    aria-checked={choice.name === chosen}
                    onPress={() => choose(choice)}
                    style={[styles.row, section.name ? styles.child : undefined]}
                  >
                    <Text style={[typography.body, choice.name === chosen && typography.strong]}>
                      {choice.name.trim()}
                    </Text>
                  </Touchable>
                ))}
            </View>
          ))}
        </View>
      </ScrollView>
      <DialogButtons buttons={[{ text: Strings.MESSAGE_SCREEN.CANCEL, onPress: close }]} {...steps} />
    </Popup>
  );
}

/**
 * `aria-expanded` tells screen readers what the chevron shows to the eye.
 */
const Heading = ({ name, open, onPress }: { name: string; open: boolean; onPress: () => void }) => (
  <Touchable aria-expanded={open} onPress={onPress} style={[styles.row, styles.heading]}>
    <Text style={[typography.strong, styles.headingWords]}>{name}</Text>
    <Icon name={open ? "chevron-up" : "chevron-down"} size={20} color={Colors.GRAY} />
  </Touchable>
);

/**
 * `flexGrow: 0` keeps a short list as high as its rows, as a `ScrollView` would otherwise grow to
 * fill the space.
 */
const styles = StyleSheet.create({
  title: { padding: space.m, textAlign: "center" },
  list: { flexGrow: 0 },
  row: { paddingHorizontal: space.m, paddingVertical: space.s },
  child: { paddingLeft: space.xl },
  heading: { flexDirection: "row", alignItems: "center", borderTopWidth: 1, borderTopColor: "#eee" },
  headingWords: { flex: 1 },
});
