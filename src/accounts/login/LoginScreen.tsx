import { useEffect, useState } from "react";
import { Keyboard, StyleSheet, Text, View } from "react-native";
import { AuthTextInput, PasswordInput, space, useFields } from "../../components";
import Colors from "../../components/Colors";
import { useColumnWidth } from "../../components/columnWidth";
import { navigateToScreen, type PlainRoute, useParams } from "../../core/navigation";
import { useNewPayload, useSingleRun } from "../../core/running";
import { userSignInInfo } from "../../core/session/rememberedSignIn";
import { useAppDispatch, useAppSelector } from "../../core/state";
import { Strings, useLanguage } from "../../core/texts";
import { plainContact, validate } from "../../core/validation";
import { pushNotificationService } from "../../messaging/data";
import { AccountForm, spokenAction } from "../form/AccountForm";
import { identifierField, identifierProblem } from "../form/identifier";
import { useWayOut } from "../form/leaving";
import { PillButton } from "../form/PillButton";
import { TextLink } from "../form/TextLink";
import { enter } from "../session/completeSignIn";
import { isSigningIn } from "../session/signIn";
import { RememberMe } from "./RememberMe";

export function LoginScreen() {
  const dispatch = useAppDispatch();
  const welsh = useLanguage() !== "en";
  const { userEmailAddress = "" } = useParams<"LoginScreen">();
  const invitation = useAppSelector((state) => state.checkProjectToken.projectInvitationData?.data);
  const accessCode = useAppSelector((state) => state.projectCode.projectCodePayload?.data);
  const newPassword = useAppSelector((state) => state.resetPassword.resetPasswordPayload);

  /** After an invitation the username is the invited address; after a password reset the field is empty. */
  const nameFor = (typed: string) =>
    invitation || newPassword ? (invitation?.attributes?.email ?? "") : typed;

  const signingIn = useAppSelector(isSigningIn);
  const [username, setUsername] = useState(() => nameFor(userEmailAddress));
  const [password, setPassword] = useState("");
  const [remember, setRemember] = useState(false);
  const { field, leadsTo, refuse } = useFields({ username, password });
  const width = useColumnWidth(0.8);
  const leave = useWayOut();

  // The push token is sent with the sign-in request.
  useEffect(() => {
    dispatch(pushNotificationService());
  }, [dispatch]);

  // This screen may stay mounted below the password reset: clear the old password.
  useNewPayload(newPassword, () => setPassword(""));

  const [submit, busy] = useSingleRun(async () => {
    Keyboard.dismiss();
    const wrongName = identifierProblem(username);
    if (wrongName) return refuse({ field: "username", text: wrongName });
    const wrongPassword = validate("password", password);
    if (wrongPassword) return refuse({ field: "password", text: wrongPassword });
    const contact = plainContact(username);
    dispatch(userSignInInfo({ username: contact, password, rememberMe: remember }));
    await dispatch(
      enter({
        email_or_phone_number: contact,
        password,
        project_code_id: accessCode?.id ?? "",
        project_invitation_id: invitation?.id ?? "",
      }),
    );
  });

  const openFor = (screen: PlainRoute) => () => {
    navigateToScreen(screen);
    setUsername(nameFor);
  };

  const ready = username !== "" && password !== "";
  const { PLACEHOLDERS, GET_MAGIC_LINK, FORGOT_LOGIN_DETAILS, GET_HELP_TEXT } = Strings.LOGIN_SCREEN;
  const small = { fontSize: welsh ? 11 : 13 };
  return (
    <AccountForm busy={busy || signingIn} goBack={leave}>
      <View style={styles.fields}>
        <AuthTextInput
          {...identifierField}
          {...field("username")}
          placeholder={PLACEHOLDERS.EMAIL}
          value={username}
          onChangeText={(text) => setUsername(text.trim())}
          {...leadsTo("password")}
        />
        <PasswordInput
          {...field("password")}
          placeholder={PLACEHOLDERS.PASSWORD}
          value={password}
          onChangeText={(text) => setPassword(text.trim())}
          returnKeyType="go"
          onSubmitEditing={submit}
        />
        <RememberMe checked={remember} onPress={() => setRemember(!remember)} />
      </View>
      <PillButton aria-label={spokenAction(ready, "Log in")} disabled={!ready} onPress={submit}>
        {Strings.WELCOME_SCREEN.SIGN_IN}
      </PillButton>
      <View style={[styles.links, { width }]}>
        <TextLink style={[styles.link, small]} onPress={openFor("MagicLinkScreen")}>
          {GET_MAGIC_LINK}
        </TextLink>
        <TextLink style={[styles.link, small]} onPress={openFor("ForgotPasswordScreen")}>
          <Text style={styles.faint}>{FORGOT_LOGIN_DETAILS}</Text>
          <Text>{` ${GET_HELP_TEXT}`}</Text>
        </TextLink>
      </View>
    </AccountForm>
  );
}

const styles = StyleSheet.create({
  fields: { marginTop: space.l, marginBottom: space.s },
  links: { marginTop: space.s },
  link: { color: "#000", textDecorationLine: "none" },
  faint: { color: Colors.GRAY },
});
