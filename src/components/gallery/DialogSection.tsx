/*
 * Opens each kind of dialog from its own button, and also raises an error message and a toast. A
 * single value names the dialog that is open, so opening one closes another, while the two stacked
 * modals have a list of their own. Some dialogs stay mounted and get a visible flag; the reason
 * dialog and check list are mounted only while open, so they start afresh each time.
 */
import { useState } from "react";
import { Text } from "react-native";
import { errorHandler, showToast } from "../../core/messages";
import { useAppDispatch } from "../../core/state";
import { Strings } from "../../core/texts";
import { Button } from "../buttons/Button";
import { AlertDialog } from "../dialogs/AlertDialog";
import { BottomSheet } from "../dialogs/BottomSheet";
import { CheckList } from "../dialogs/CheckList";
import { ConfirmDialog } from "../dialogs/ConfirmDialog";
import { LockedModal } from "../dialogs/LockedModal";
import { ReasonDialog } from "../dialogs/ReasonDialog";
import { space } from "../spacing";
import { typography } from "../typography";

/**
 * Null means that none of these dialogs is open. The names are compared in the JSX below, so a new
 * dialog needs an entry here, a button that sets it and a check that shows it.
 */
type Open = "question" | "confirm" | "reason" | "locked" | "list" | "sheet" | null;

/**
 * Imitates a slow request, so that the confirm and reason dialogs can be seen while their work is
 * under way.
 */
const aWhile = () => new Promise((resolve) => setTimeout(resolve, 600));

export function DialogSection() {
  const dispatch = useAppDispatch();
  const [open, setOpen] = useState<Open>(null);
  // Numbers of the stacked modals that are still open. The button sets [1, 2] and mounts both at
  // once; closing 2 leaves [1], and closing 1 then leaves an empty list. The number is also the
  // React key, so the remaining modal keeps its identity when the other goes.
  const [pair, setPair] = useState<number[]>([]);
  const close = () => setOpen(null);
  // Used by the first button and again inside the locked modal, where it shows how a message
  // behaves while a modal is already open.
  const raise = () => dispatch(errorHandler(Strings.NETWORK_ERROR));
  const { LOGOUT_CONFIRMATION, DONE } = Strings.ALERT_MESSAGES;
  const { REPORT_MESSAGE_SCREEN_PLACEHOLDER } = Strings.PLACEHOLDERS;
  return (
    <>
      <Button onPress={raise}>Message</Button>
      <Button onPress={() => setOpen("question")}>Question</Button>
      <Button onPress={() => setOpen("confirm")}>Confirm</Button>
      <Button onPress={() => setOpen("reason")}>Reason</Button>
      <Button onPress={() => setOpen("locked")}>Locked</Button>
      <Button onPress={() => setPair([1, 2])}>Two at once</Button>
      <Button onPress={() => setOpen("list")}>Check list</Button>
      <Button onPress={() => setOpen("sheet")}>Bottom sheet</Button>
      <Button onPress={() => showToast(Strings.APP_NOTICES.STORAGE_FULL, { long: true })}>Toast</Button>
      <AlertDialog
        route="LogOut"
        content={LOGOUT_CONFIRMATION}
        isVisible={open === "question"}
        handleSubmit={close}
        handleDismiss={close}
      />
      <ConfirmDialog
        visible={open === "confirm"}
        title={Strings.VALIDATION_MESSAGES.SWITCHING_TO_OTHER_PROJECT}
        text={Strings.OPEN_SURVEY_INCOMPLETE}
        confirmText={DONE}
        onConfirm={() => aWhile().then(close)}
        onCancel={close}
      />
      {open === "reason" && (
        <ReasonDialog
          name="gallery"
          title={Strings.VALIDATION_MESSAGES.REASON}
          placeholder={REPORT_MESSAGE_SCREEN_PLACEHOLDER}
          onSubmit={async (reason) => {
            // The handler's promise stays pending for these 600 ms, so the dialog is still mounted
            // while it waits.
            await aWhile();
            // Runs before the promise resolves, so the parent has already been told to remove the
            // dialog by the time it receives true.
            close();
            showToast(reason);
            return true;
          }}
          onClose={close}
        />
      )}
      {open === "list" && <Topics close={close} />}
      <BottomSheet
        visible={open === "sheet"}
        label={Strings.GROUP_CHANNEL_TITLE}
        onClose={close}
        style={{ height: "80%", padding: space.m }}
      >
        <Text style={typography.heading}>{Strings.GROUP_CHANNEL_TITLE}</Text>
        <Button onPress={close}>{DONE}</Button>
      </BottomSheet>
      {pair.map((number) => (
        <LockedModal
          key={number}
          visible
          label={`Number ${number}`}
          onClose={() => setPair(pair.filter((each) => each !== number))}
        >
          <Text style={typography.heading}>{`Number ${number}`}</Text>
        </LockedModal>
      ))}
      <LockedModal visible={open === "locked"} label={Strings.GROUP_CHANNEL_TITLE} onClose={close}>
        <Text style={typography.heading}>{Strings.GROUP_CHANNEL_TITLE}</Text>
        <Text style={typography.body}>{Strings.GROUP_CHANNEL_MESSAGE}</Text>
        <Button onPress={raise}>Message</Button>
      </LockedModal>
    </>
  );
}

/**
 * Each name also serves as the entry's id, so the names must stay unique.
 */
const topics = [
  "Careers",
  "Exams and revision",
  "Friends",
  "Moving house",
  "My first job",
  "Sport",
  "Travel",
];

/**
 * Holds the choice for the check list. It is mounted only while the list is open, so closing and
 * reopening returns to the initial choice. In onPress, checked is the entry's state before the
 * press: a checked entry is filtered out, an unchecked one is appended.
 */
function Topics({ close }: { close: () => void }) {
  const [chosen, setChosen] = useState(["Friends"]);
  // Comparing lengths is enough, because ids come from topics and are added only when absent. With
  // "Friends" alone, 1 is not 7, so the "all" entry selects all seven; pressed again, it clears
  // them. Storing topics itself does no harm, since later changes build new arrays.
  const all = chosen.length === topics.length;
  return (
    <CheckList
      title={Strings.COMMUNITIES_SCREEN.SELECT_TOPICS}
      entries={topics.map((name) => ({ id: name, name, checked: chosen.includes(name) }))}
      onPress={({ id, checked }) =>
        setChosen(checked ? chosen.filter((name) => name !== id) : [...chosen, id])
      }
      all={{ checked: all, onPress: () => setChosen(all ? [] : topics) }}
      onClose={close}
    />
  );
}
