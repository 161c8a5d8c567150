import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { BackButton, Form, space } from "../../components";
import { useLanguage } from "../../core/texts";
import { Logo } from "./Logo";
import { useStepBack } from "./leaving";

interface AccountFormProps {
  busy: boolean;
  /** Replaces the default of going to the previous screen. */
  goBack?: () => void;
  children: ReactNode;
}

/** Layout of the forms for signing in and up: back button, logo and a column of fields. */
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

/** Accessibility label of a form's main button. */
export const spokenAction = (ready: boolean, action: string) => `${ready ? "Enabled" : "Disabled"} ${action}`;

const styles = StyleSheet.create({
  column: { flexGrow: 1, alignItems: "center", paddingTop: space.m, paddingBottom: space.l },
});
