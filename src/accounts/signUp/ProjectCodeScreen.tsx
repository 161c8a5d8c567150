import { useState } from "react";
import { Keyboard, StyleSheet, Text, View } from "react-native";
import { AuthTextInput, fontSize, InfoTip, space, typography, useFields } from "../../components";
import Colors from "../../components/Colors";
import Images from "../../components/Images";
import Picture from "../../components/Picture";
import { logEventForAnalytics } from "../../core/analytics";
import { navigateToScreen } from "../../core/navigation";
import { useNewPayload } from "../../core/running";
import { useAppDispatch, useAppSelector } from "../../core/state";
import { Strings, useLanguage } from "../../core/texts";
import { validate } from "../../core/validation";
import { AccountForm, spokenAction } from "../form/AccountForm";
import { shortened } from "../form/OneFieldForm";
import { PillButton } from "../form/PillButton";
import { projectCode } from "./admission";

export function ProjectCodeScreen() {
  useLanguage();
  const dispatch = useAppDispatch();
  const { fetching, projectCodePayload } = useAppSelector((state) => state.projectCode);
  const [code, setCode] = useState("");
  const { field, refuse, refusedFor } = useFields({ code });

  const submit = () => {
    Keyboard.dismiss();
    if (fetching) return;
    const problem = validate("projectCode", code);
    if (problem) return refuse({ field: "code", text: problem });
    dispatch(projectCode(code)).catch(refusedFor("code"));
  };

  useNewPayload(projectCodePayload, () => {
    logEventForAnalytics("projectCode");
    navigateToScreen("SignUpScreen");
    setCode("");
  });

  const { ENTER_PROJECT_CODE, ACCESS_CODE_DESCRIPTION, PROJECT_CODE, JOIN_PROJECT } = Strings.SIGN_UP_SCREEN;
  return (
    <AccountForm busy={fetching}>
      <Picture of={Images.ACCESS_CODE_IMG} style={styles.scene} />
      <View style={styles.heading}>
        <Text role="heading" style={[typography.strong, styles.words]}>
          {ENTER_PROJECT_CODE}
        </Text>
        <InfoTip about={ENTER_PROJECT_CODE}>{ACCESS_CODE_DESCRIPTION}</InfoTip>
      </View>
      <AuthTextInput
        {...field("code")}
        placeholder={PROJECT_CODE}
        autoComplete="off"
        returnKeyType="go"
        value={code}
        onChangeText={(text) => setCode(shortened(text, 6))}
        onSubmitEditing={submit}
      />
      <PillButton aria-label={spokenAction(!!code, "Join project")} disabled={!code} onPress={submit}>
        {JOIN_PROJECT}
      </PillButton>
    </AccountForm>
  );
}

const styles = StyleSheet.create({
  scene: { width: 240, height: 168, marginVertical: space.m },
  heading: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    paddingHorizontal: space.l,
  },
  words: { flexShrink: 1, color: Colors.GRAY, fontSize: fontSize.l },
});
