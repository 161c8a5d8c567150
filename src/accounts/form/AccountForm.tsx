import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { BackButton, Form, space } from "../../components";
import { useLanguage } from "../../core/texts";
import { Logo } from "./Logo";
import { useStepBack } from "./leaving";

interface AccountFormProps {
  busy: boolean;
  /** Where the chevron leads, when not to the screen before. */
  goBack?: () => void;
  children: ReactNode;
}

/** What the forms of signing in and up look like: the way back, the logo, and a column of fields. */
export function AccountForm({ busy, goBack, children }: AccountFormProps) {
  useLanguage();
  const stepBack = useStepBack();
  return (
    <Form fetching={busy}>
      <BackButton goBack={goBack ?? stepBack} />
      <View style={styles.column}>
        <Logo />
        {children}
      </View>
    </Form>
  );
}

/** What a screen reader calls the main button of a form. */
export const spokenAction = (ready: boolean, action: string) => `${ready ? "Enabled" : "Disabled"} ${action}`;

const styles = StyleSheet.create({
  column: { flexGrow: 1, alignItems: "center", paddingTop: space.m, paddingBottom: space.l },
});
