/*
 * Puts the search fields, choices, dropdowns, tabs and floating controls on one page, with their
 * state held here. Related samples share a value on purpose: both search fields edit the same
 * text, both dropdowns the same level, and the check box and radio pair the same flag. Using one
 * control therefore shows whether its neighbour follows a value changed from outside.
 */
import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { showToast } from "../../core/messages";
import { Strings } from "../../core/texts";
import { BottomAction } from "../buttons/BottomAction";
import { FloatingActionButton } from "../buttons/FloatingActionButton";
import { Tabs } from "../controls/Tabs";
import { TabViewer } from "../controls/TabViewer";
import { CheckBox, RadioButton } from "../fields/CheckBox";
import { Dropdown, DropdownLanding } from "../fields/Dropdown";
import { SearchField } from "../fields/SearchField";
import { ScrollPage } from "../shells/PullToRefresh";
import { space } from "../spacing";
import { typography } from "../typography";

/**
 * Backs both dropdowns. The second one takes slice(0, 2), which starts at the front, so index 0 or
 * 1 means the same level in either.
 */
const levels = ["One", "Two", "Three", "Four", "Five", "Six"];

export function ControlSection() {
  // Undefined until something is chosen, and the dropdowns then fall back to the PLEASE_SELECT
  // text through ??.
  const [level, setLevel] = useState<string>();
  // Turns the index reported by a dropdown into its text: 3 stores "Four". An index outside the
  // list would store undefined and bring the prompt back.
  const choose = (index: number) => setLevel(levels[index]);
  // Must match one of the keys given to Tabs, which is why the type lists exactly those two.
  // TabViewer gets no open tab from here, so switching in Tabs leaves it alone.
  const [tab, setTab] = useState<"topics" | "threads">("threads");
  // The first radio button is checked when this is true and the second when it is false, so
  // exactly one of them is on. The check box toggles it, while each radio button sets a fixed
  // value, so pressing a selected one changes nothing.
  const [ticked, setTicked] = useState(true);
  // Only the second search field has onSearch, which shows the current text in a toast.
  const [text, setText] = useState("");
  const { PLEASE_SELECT } = Strings.PLACEHOLDERS;
  const { TOPICS, THREADS, SORRY_TEXT, SORRY_TEXT_2, SEARCH_THREADS } = Strings.COMMUNITIES_SCREEN;
  return (
    <View style={styles.column}>
      <SearchField text={text} onChangeText={setText} />
      <SearchField
        text={text}
        onChangeText={setText}
        placeholder={SEARCH_THREADS}
        onSearch={() => showToast(text)}
      />
      <CheckBox checked={ticked} onPress={() => setTicked(!ticked)}>
        {SEARCH_THREADS}
      </CheckBox>
      <View role="radiogroup">
        <RadioButton checked={ticked} onPress={() => setTicked(true)}>
          {Strings.CODE_OF_CONDUCT.YES_TEXT}
        </RadioButton>
        <RadioButton checked={!ticked} onPress={() => setTicked(false)}>
          {Strings.CODE_OF_CONDUCT.NO_TEXT}
        </RadioButton>
      </View>
      <Dropdown data={levels} defaultValue={level ?? PLEASE_SELECT} onChangeHandler={choose} />
      <DropdownLanding
        data={levels.slice(0, 2).map((key) => ({ key }))}
        defaultValue={level ?? PLEASE_SELECT}
        onChangeHandler={choose}
        accessibilityId="lang"
      />
      <View style={styles.tabs}>
        <Tabs
          tabs={[
            { key: "topics", title: TOPICS, icon: "briefcase-plus", page: <Page>{SORRY_TEXT_2}</Page> },
            {
              key: "threads",
              title: THREADS,
              icon: "comment-processing-outline",
              page: <Page>{SORRY_TEXT}</Page>,
            },
          ]}
          open={tab}
          onOpen={setTab}
        />
      </View>
      <View style={styles.tabs}>
        <TabViewer
          title1={TOPICS}
          title2={THREADS}
          page1={<Page>{SORRY_TEXT_2}</Page>}
          page2={<Page>{SORRY_TEXT}</Page>}
        />
      </View>
      <View style={styles.screen}>
        <ScrollPage onReload={() => new Promise((resolve) => setTimeout(resolve, 600))}>
          <Text style={typography.body}>{`${Strings.NETWORK_ERROR}. `.repeat(6)}</Text>
        </ScrollPage>
        <BottomAction onPress={() => showToast(Strings.ACHIEVEMENT_SCREEN.DOWNLOAD_TOAST_TEXT)}>
          {Strings.ALERT_MESSAGES.DONE}
        </BottomAction>
      </View>
      <View style={styles.screen}>
        <FloatingActionButton
          label="Add"
          items={[
            {
              label: Strings.RETRY,
              icon: "refresh",
              color: "#1abc9c",
              // Gives a visible result, unlike the second item, whose handler does nothing.
              onPress: () => showToast(Strings.RETRY),
            },
            {
              label: Strings.PLACEHOLDERS.SEARCH,
              icon: "search",
              color: "#5B3FA8",
              onPress: () => undefined,
            },
          ]}
        />
      </View>
    </View>
  );
}

/**
 * Accepts only a string as its child. It is a const declared below its user, which works because
 * ControlSection reads it while rendering, after the whole module has been evaluated.
 */
const Page = ({ children }: { children: string }) => (
  <Text style={[typography.body, styles.page]}>{children}</Text>
);

/**
 * The fixed heights give the tabs and the scrolling page a bounded area inside the gallery. In
 * screen, overflow cuts off whatever reaches past the 200 high box.
 */
const styles = StyleSheet.create({
  column: { alignSelf: "stretch", gap: space.m, paddingHorizontal: space.m },
  tabs: { height: 120 },
  page: { padding: space.m },
  screen: { height: 200, overflow: "hidden" },
});
