import { useCallback, useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { Form, space, typography, WhenLoaded } from "../components";
import { navigationRef, useHeader } from "../core/navigation";
import { isArchived, isAutomated, isMentor, projectFlag } from "../core/project";
import { useAppSelector } from "../core/state";
import { Strings, useLanguage } from "../core/texts";
import { ContactDetails } from "./details/ContactDetails";
import { Notifications } from "./details/Notifications";
import { type Profile, useProfile } from "./details/useProfile";
import { OwnPicture } from "./picture/OwnPicture";
import { PictureAdvice } from "./picture/PictureAdvice";
import { FurtherSettings } from "./sections/FurtherSettings";
import { Heading } from "./sections/Heading";
import { Sections } from "./sections/Sections";
import { SettingRow } from "./sections/SettingRow";
import { isInSections } from "./sections/sectionTable";

/** The user's personal details, contact details and notification settings. */
export function ProfileScreen() {
  useLanguage();
  const profile = useProfile();
  const { submit, isKnown, loading, reload, saving, name } = profile;
  const [isAdvising, setIsAdvising] = useState(false);
  const showModal = useCallback(() => setIsAdvising((is) => !is), []);
  useHeader({ handleSubmit: submit, showModal });
  const inSections = useAppSelector(isInSections);
  return (
    <Form fetching={saving} onReload={reload}>
      <WhenLoaded ready={isKnown} busy={loading} failed onRetry={reload}>
        <View style={styles.page}>
          <View style={styles.head}>
            <OwnPicture name={name} />
            <Text style={[typography.title, typography.centred]}>{name}</Text>
          </View>
          <MatchingProfileRow />
          {inSections ? <Sections {...profile} /> : <OnePage {...profile} />}
        </View>
      </WhenLoaded>
      <PictureAdvice visible={isAdvising} onClose={showModal} />
    </Form>
  );
}

/** Opens the mentor's matching profile, which mentees are matched by. */
function MatchingProfileRow() {
  const isShown = useAppSelector((state) => isMentor(state) && projectFlag("typeform_enabled")(state));
  const automated = useAppSelector(isAutomated);
  if (!isShown) return null;
  const route = automated ? "MentorQuestionScreenAutomation" : "MentorQuestionScreen";
  return (
    <SettingRow
      title={Strings.PROFILE_SCREEN.MENTOR_PROFILE_TEXT}
      role="link"
      label="Click here to edit your mentor profile"
      onPress={() => navigationRef.navigate(route, { channelData: true })}
    />
  );
}

function OnePage(profile: Profile) {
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

const styles = StyleSheet.create({
  page: { gap: space.l, padding: space.m },
  head: { alignItems: "center", gap: space.m },
});
