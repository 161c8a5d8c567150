/*
 * Shows an info button that opens advice in a modal dialog. `Tips` holds the open state and takes
 * its content as children; `BiographyTips` fills it with a heading, a paragraph and a list of
 * points. The texts are read during rendering, so a later render picks up a changed language.
 */
import { type ReactNode, useState } from "react";
import { Keyboard, StyleSheet, Text } from "react-native";
import { Icon, LockedModal, Touchable, typography } from "../../components";
import Colors from "../../components/Colors";
import { Strings } from "../../core/texts";
import { Points } from "../Points";

interface TipsProps {
  /** Title of the dialog. */
  title: string;
  children: ReactNode;
}

/** An info button beside a question, which opens advice. */
export function Tips({ title, children }: TipsProps) {
  const [open, setOpen] = useState(false);
  // Serves the button and the dialog's `onClose` alike: one flip opens it, the next closes it.
  const toggle = () => {
    // The question beside the button can be a text field that still has the keyboard open.
    Keyboard.dismiss();
    setOpen(!open);
  };
  return (
    <>
      <Touchable
        aria-label={Strings.MATCHING_NOTICES.SPOKEN.BIOGRAPHY_INFO}
        onPress={toggle}
        style={styles.button}
      >
        <Icon name="information-circle-outline" size={26} color={Colors.GRAY} />
      </Touchable>
      <LockedModal visible={open} label={title} onClose={toggle} fades>
        {children}
      </LockedModal>
    </>
  );
}

export function BiographyTips() {
  const words = Strings.GENERIC_LANDING_PAGE;
  const tips = [
    words.BIOGRAPHY_INFO_1,
    words.BIOGRAPHY_INFO_2,
    words.BIOGRAPHY_INFO_3,
    words.BIOGRAPHY_INFO_4,
  ];
  return (
    <Tips title={words.BIOGRAPHY_TITLE_INFO}>
      <Text role="heading" style={typography.heading}>
        {words.BIOGRAPHY_TITLE_INFO}
      </Text>
      <Text style={typography.body}>{words.BIOGRAPHY_CONTENT_INFO}</Text>
      <Points of={tips} />
    </Tips>
  );
}

const styles = StyleSheet.create({ button: { alignItems: "center" } });
