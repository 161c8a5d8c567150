import { memo, useCallback, useRef, useState } from "react";
import { ScrollView, StyleSheet } from "react-native";
import { isCalling } from "../../calls/data";
import { showToast, tellFailure } from "../../core/messages";
import { navigationRef } from "../../core/navigation";
import { isAutomated, isMentee } from "../../core/project";
import { type RootState, useAppDispatch } from "../../core/state";
import { type SideMenuElement, Strings, useLanguage } from "../../core/texts";
import { wordForExperts } from "../../knowledge/data";
import { hasNewGoal } from "../../landing/data";
import { sayThatMentorsWillCome } from "../../matching/data";
import { type ChannelItem, channelItems } from "../../messaging/data";
import { switchLanguage } from "../language";
import { learnOfChanges, openConversation, openEntry, openExperts } from "./actions";
import { Conversations } from "./Conversations";
import { MenuHead } from "./MenuHead";
import { MenuHeading, MenuRow, type MenuRowProps } from "./MenuRow";
import { waitsForMentor } from "./reminder";
import { SignOutRow } from "./SignOutRow";
import { useWhileOpen } from "./useWhileOpen";
import { isShown } from "./visibility";

const hasNewTask = (state: RootState) => isAutomated(state) && isMentee(state) && hasNewGoal(state);

const shownEntries = (state: RootState) =>
  Strings.SIDE_MENU_ELEMENTS.filter(({ id, isRequired }) => isRequired && isShown[id](state))
    .map(({ id }) => id)
    .join();

export const Menu = memo(function Menu({ highlight, isInChat, close, askToSignOut }: MenuProps) {
  useLanguage();
  const dispatch = useAppDispatch();
  const shown = useWhileOpen(shownEntries).split(",");
  const calling = useWhileOpen(isCalling);
  const automated = useWhileOpen(isAutomated);
  const newTask = useWhileOpen(hasNewTask);
  const experts = useWhileOpen(wordForExperts);
  const conversations = useWhileOpen((state) => channelItems(state)?.length ?? 0);
  const remind = useMentorReminder();
  const [isAsking, setIsAsking] = useState(false);

  const unlessCalling = (step: () => void) => () =>
    calling ? showToast(Strings.SCHEDULE_SCREEN.CALL_IN_PROGRESS) : step();

  const open = useCallback(
    (entry: SideMenuElement) => {
      dispatch(learnOfChanges());
      remind(entry.id);
      if (entry.id === "askTheGraduate") {
        setIsAsking(true);
        dispatch(openExperts())
          // Without a connection the request itself shows no error.
          .then(close, (reason) => dispatch(tellFailure(reason)))
          .finally(() => setIsAsking(false));
        return;
      }
      close();
      dispatch(openEntry(entry));
    },
    [dispatch, remind, close],
  );
  const talk = useCallback(
    (channel: ChannelItem) => {
      dispatch(learnOfChanges());
      remind("channel");
      close();
      dispatch(openConversation(channel));
    },
    [dispatch, remind, close],
  );

  const draw = (entry: SideMenuElement, position: number) => {
    const { id, title } = entry;
    switch (id) {
      case "channel":
        return <Conversations key={id} title={title} isInChat={isInChat} open={talk} />;
      case "resources":
        return <MenuHeading key={id}>{title}</MenuHeading>;
      case "language":
        return <LanguageRow key={id} disabled={calling} isCurrent={highlight === position} close={close} />;
      case "signOut":
        return (
          <SignOutRow
            key={id}
            title={title}
            conversations={conversations}
            onPress={unlessCalling(() => {
              close();
              askToSignOut();
            })}
          />
        );
    }
    const label =
      id === "askTheGraduate"
        ? `${title} ${experts || Strings.ASK_THE_GURU_SCREEN.GRADUATE}`
        : title === "Home" && automated
          ? Strings.DASHBOARD_SCREEN.DASHBOARD_TITLE
          : title;
    return (
      <EntryRow
        key={id}
        entry={entry}
        label={label}
        isListed={id !== "home"}
        isCurrent={highlight === position}
        busy={id === "askTheGraduate" && isAsking}
        news={id === "home" && newTask ? Strings.APP_NOTICES.SPOKEN.NEW_TASK : undefined}
        open={open}
      />
    );
  };

  return (
    <ScrollView bounces={false} showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
      <MenuHead
        switchProject={unlessCalling(() => {
          close();
          navigationRef.navigate("ProjectListScreen");
        })}
      />
      {Strings.SIDE_MENU_ELEMENTS.map((entry, position) => shown.includes(entry.id) && draw(entry, position))}
    </ScrollView>
  );
});
interface MenuProps {
  /** Index of the highlighted entry. */
  highlight: number | null;
  isInChat: boolean;
  close: () => void;
  askToSignOut: () => void;
}

/** Memoised: navigating changes only one or two rows. */
const EntryRow = memo(({ entry, open, ...row }: EntryRowProps) => (
  <MenuRow {...row} onPress={() => open(entry)} />
));
interface EntryRowProps extends Omit<MenuRowProps, "onPress"> {
  entry: SideMenuElement;
  open: (entry: SideMenuElement) => void;
}

/** Switches the language. The label is in the language that the user would switch to. */
function LanguageRow({ close, ...row }: { disabled: boolean; isCurrent: boolean; close: () => void }) {
  const dispatch = useAppDispatch();
  return (
    <>
      <MenuHeading>{Strings.DRAWER_HEADINGS.CHANGE_LANGUAGE}</MenuHeading>
      <MenuRow
        {...row}
        label={useLanguage() === "cy" ? "English" : "Cymraeg"}
        onPress={() => {
          dispatch(learnOfChanges());
          dispatch(switchLanguage()).catch(() => undefined);
          close();
        }}
      />
    </>
  );
}

/** Tells mentees who wait for a mentor that one will come, on every second visit home. */
function useMentorReminder() {
  const isDue = useRef(false);
  const waits = useWhileOpen(waitsForMentor);
  return useCallback(
    (id: SideMenuElement["id"]) => {
      const reminds = isDue.current && waits && (id === "home" || id === "myAccount");
      if (reminds) sayThatMentorsWillCome();
      isDue.current = !reminds;
    },
    [waits],
  );
}

const styles = StyleSheet.create({ content: { flexGrow: 1 } });
