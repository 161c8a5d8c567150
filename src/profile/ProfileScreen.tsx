import { useCallback, useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { Form, pickFile, space, typography, WhenLoaded } from "../components";
import { ENUM_CONSTANT } from "../core/ENUM_CONSTANT";
import { navigationRef, useHeader } from "../core/navigation";
import { isArchived, isAutomated, isMentee, isMentor, projectFlag } from "../core/project";
import { useAppDispatch, useAppSelector } from "../core/state";
import { Strings, useLanguage } from "../core/texts";
import { MentoringProfile } from "./assessment/MentoringProfile";
import { ContactDetails } from "./details/ContactDetails";
import { Notifications } from "./details/Notifications";
import { type Profile, useProfile } from "./details/useProfile";
import { saveOwnPicture } from "./picture/ownPicture";
import { PictureAdvice } from "./picture/PictureAdvice";
import { PicturePickerSheet } from "./picture/PicturePickerSheet";
import { ProfileImage } from "./picture/ProfileImage";
import { AccountRequests } from "./requests/AccountRequests";
import { SectionCards } from "./sections/SectionCards";
import { SettingRow } from "./sections/SettingRow";
import { isInSections, type SectionId } from "./sections/sections";

/** What others see of the user, how to reach them, and what they want to hear of. */
export function ProfileScreen() {
  useLanguage();
  const profile = useProfile();
  const { submit, isKnown, loading, reload, saving, name } = profile;
  const [isAdvising, setIsAdvising] = useState(false);
  const showModal = useCallback(() => setIsAdvising((is) => !is), []);
  useHeader({ handleSubmit: submit, showModal });
  const inSections = useAppSelector(isInSections);
  return (
    <Form fetching={saving} onReload={isKnown ? reload : undefined}>
      <WhenLoaded ready={isKnown} busy={loading} failed onRetry={reload}>
        <View style={styles.page}>
          <View style={styles.head}>
            <OwnPicture name={name} />
            <Text style={[typography.title, typography.centred]}>{name}</Text>
          </View>
          <MatchingProfileRow />
          {inSections ? <InSections {...profile} /> : <OnOnePage {...profile} />}
        </View>
      </WhenLoaded>
      <PictureAdvice visible={isAdvising} onClose={showModal} />
    </Form>
  );
}

/** Mentees choose a picture, everybody else also one of the server's. */
function OwnPicture({ name }: { name: string }) {
  const dispatch = useAppDispatch();
  const mentee = useAppSelector(isMentee);
  const [isSheetVisible, setIsSheetVisible] = useState(false);
  const [sending, setSending] = useState<string>();
  const change = async () => {
    if (!mentee) return setIsSheetVisible(true);
    const file = await dispatch(pickFile("pictures"));
    if (!file) return;
    setSending(file.url);
    // A failure has been told of, and the stored picture is back.
    await dispatch(saveOwnPicture(file)).catch(() => undefined);
    setSending(undefined);
  };
  return (
    <>
      <ProfileImage name={name} sending={sending} onChange={change} />
      <PicturePickerSheet visible={isSheetVisible} onClose={() => setIsSheetVisible(false)} name={name} />
    </>
  );
}

function MatchingProfileRow() {
  const isShown = useAppSelector((state) => isMentor(state) && projectFlag("typeform_enabled")(state));
  const automated = useAppSelector(isAutomated);
  if (!isShown) return null;
  const route = automated ? "MentorQuestionScreenAutomation" : "MentorQuestionScreen";
  return (
    <SettingRow
      title={Strings.PROFILE_SCREEN.MENTOR_PROFILE_TEXT}
      label="Click here to edit your mentor profile"
      onPress={() => navigationRef.navigate(route, { channelData: true })}
    />
  );
}

function OnOnePage(profile: Profile) {
  const archived = useAppSelector(isArchived);
  return (
    <>
      <Heading>{Strings.PROFILE_SCREEN.CONTACT_DETAILS}</Heading>
      <ContactDetails {...profile} />
      {!archived && <Notifications {...profile} />}
      <FurtherSettings />
    </>
  );
}

const { ContactDetails: Details, MentoringProfile: Results, Notifiations, AccountSetting } = ENUM_CONSTANT;

function InSections(profile: Profile) {
  const archived = useAppSelector(isArchived);
  const [open, setOpen] = useState<SectionId>(Details);
  const { CONTACT_DETAILS, NOIFICATION_PREFERENCES, ACCOUNT_SETTINGS } = Strings.PROFILE_SCREEN;
  return (
    <>
      <SectionCards open={open} onOpen={setOpen} />
      {open === Details && (
        <>
          <Heading>{CONTACT_DETAILS}</Heading>
          <ContactDetails {...profile} />
        </>
      )}
      {open === Results && <MentoringProfile />}
      {open === Notifiations && !archived && (
        <>
          <Heading>{NOIFICATION_PREFERENCES}</Heading>
          <Notifications {...profile} />
        </>
      )}
      {open === AccountSetting && (
        <View>
          {!archived && (
            <>
              <Heading>{ACCOUNT_SETTINGS}</Heading>
              <AccountRequests />
            </>
          )}
          <FurtherSettings />
        </View>
      )}
    </>
  );
}

const FurtherSettings = () => (
  <SettingRow
    title={Strings.PROFILE_SCREEN.FURTHER_ACCOUNT_SETTINGS}
    onPress={() => navigationRef.navigate("AccountDeletionScreen")}
  />
);

const Heading = ({ children }: { children: string }) => (
  <Text role="heading" style={typography.heading}>
    {children}
  </Text>
);

const styles = StyleSheet.create({
  page: { gap: space.l, padding: space.m },
  head: { alignItems: "center", gap: space.m },
});
