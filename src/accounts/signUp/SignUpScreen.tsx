import { useEffect, useState } from "react";
import { Keyboard, StyleSheet, View } from "react-native";
import {
  AuthButton,
  AuthTextInput,
  DatePicker,
  PasswordInput,
  PersonalDetails,
  space,
  useFields,
} from "../../components";
import { useColumnWidth } from "../../components/columnWidth";
import { ethnicityCategory } from "../../components/personalDetails/ethnicities";
import { parseTime } from "../../core/formatting";
import { included } from "../../core/http";
import { navigateToScreen, useBackPress } from "../../core/navigation";
import { useSingleRun } from "../../core/running";
import { useAppDispatch, useAppSelector } from "../../core/state";
import { Strings, useLanguage } from "../../core/texts";
import { AccountForm } from "../form/AccountForm";
import { identifierField } from "../form/identifier";
import { useWayOut } from "../form/leaving";
import { TextLink } from "../form/TextLink";
import { applyProjectLanguage } from "../language/languageChoice";
import { Consent } from "./Consent";
import { register } from "./register";
import { asksForDetails, faultOf, formFor, isFilledIn, newUser, type SignUpForm } from "./signUpForm";

/** Creates an account for the project of an access code or an invitation, and signs in. */
export function SignUpScreen() {
  useLanguage();
  const dispatch = useAppDispatch();
  const codeDocument = useAppSelector((state) => state.projectCode.projectCodePayload);
  const invitation = useAppSelector((state) => state.checkProjectToken.projectInvitationData?.data);
  const code = codeDocument?.data;
  const admission = (code ?? invitation)?.attributes;
  const multilingual = admission?.multilingual_enabled === true;
  const withDetails = asksForDetails(admission?.project_role_id);
  const project = included(codeDocument, "projects")[0]?.attributes;

  const [form, setForm] = useState(() => formFor({ invitation }));
  const change = (changes: Partial<SignUpForm>) => setForm((before) => ({ ...before, ...changes }));
  const [fiveYearsAgo] = useState(() => parseTime(new Date()).subtract(5, "year").toDate());
  const { field, leadsTo, refuse } = useFields(form);
  const width = useColumnWidth(0.8);

  const leave = useWayOut();
  useBackPress(() => {
    leave();
    return true;
  });
  const [spokenBefore] = useState(() => Strings.getLanguage());
  useEffect(() => {
    const applied = applyProjectLanguage({ multilingual });
    return () => void applied.then(() => Strings.setLanguage(spokenBefore));
  }, [multilingual, spokenBefore]);

  const [submit, busy] = useSingleRun(async () => {
    Keyboard.dismiss();
    const fault = faultOf(form, { withDetails });
    if (fault) return refuse(fault);
    const user = newUser(form, { code, invitation });
    await dispatch(register(user, { confirmsAddress: project?.automation_enabled === true }));
  });

  const { FIRST_NAME, LAST_NAME, USERNAME, PASSWORD, POST_CODE } = Strings.PLACEHOLDERS;
  return (
    <AccountForm busy={busy} goBack={leave}>
      <View style={styles.fields}>
        <AuthTextInput
          {...field("firstName")}
          placeholder={FIRST_NAME}
          autoComplete="given-name"
          value={form.firstName}
          onChangeText={(firstName) => change({ firstName })}
          {...leadsTo("lastName")}
        />
        <AuthTextInput
          {...field("lastName")}
          placeholder={LAST_NAME}
          autoComplete="family-name"
          value={form.lastName}
          onChangeText={(text) => change({ lastName: text })}
          {...leadsTo("identifier")}
        />
        <AuthTextInput
          {...identifierField}
          {...field("identifier")}
          placeholder={USERNAME}
          value={form.identifier}
          onChangeText={(text) => change({ identifier: text.trimStart() })}
          {...leadsTo("password")}
        />
        <PasswordInput
          {...field("password")}
          placeholder={PASSWORD}
          autoComplete="new-password"
          textContentType="newPassword"
          value={form.password}
          onChangeText={(text) => change({ password: text.trim() })}
          {...leadsTo("postcode")}
        />
        <AuthTextInput
          {...field("postcode")}
          placeholder={POST_CODE}
          autoComplete="postal-code"
          value={form.postcode}
          onChangeText={(text) => change({ postcode: text })}
          {...leadsTo("dateOfBirth")}
        />
        <DatePicker
          {...field("dateOfBirth")}
          initialDate={fiveYearsAgo}
          format="YYYY-MM-DD"
          getDate={(dateOfBirth) => change({ dateOfBirth })}
        />
        {withDetails && (
          <PersonalDetails
            field={field}
            gender={form.gender}
            onGender={(gender) => change({ gender })}
            genderDescription={form.genderDescription}
            onGenderDescription={(genderDescription) => change({ genderDescription })}
            ethnicity={form.ethnicity?.name ?? ""}
            onEthnicity={({ id, name }) => change({ ethnicity: { category: ethnicityCategory(id), name } })}
            style={{ width }}
          />
        )}
      </View>
      <AuthButton disabled={!isFilledIn(form)} onPress={submit}>
        {Strings.SIGN_UP_SCREEN.CREATE_PROFILE}
      </AuthButton>
      <TextLink onPress={() => navigateToScreen("LoginScreen")}>
        {Strings.SIGN_UP_SCREEN.ALREADY_HAVE_A_PROFILE}
      </TextLink>
      <Consent admission={admission} />
    </AccountForm>
  );
}

const styles = StyleSheet.create({ fields: { marginVertical: space.l } });
