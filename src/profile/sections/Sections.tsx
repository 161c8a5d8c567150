import { type ComponentType, useEffect, useState } from "react";
import { View } from "react-native";
import { WeeklyBadgesContainer } from "../../achievements";
import { ENUM_CONSTANT } from "../../core/ENUM_CONSTANT";
import { isArchived } from "../../core/project";
import { useAppSelector } from "../../core/state";
import { Strings } from "../../core/texts";
import { MentoringProfile } from "../assessment/MentoringProfile";
import { ContactDetails } from "../details/ContactDetails";
import { Notifications } from "../details/Notifications";
import type { Profile } from "../details/useProfile";
import { AccountRequests } from "../requests/AccountRequests";
import { FurtherSettings } from "./FurtherSettings";
import { Heading } from "./Heading";
import { SectionCards } from "./SectionCards";
import type { SectionId } from "./sectionTable";

const pages: Record<SectionId, ComponentType<Profile>> = {
  [ENUM_CONSTANT.ContactDetails]: (profile) => (
    <>
      <Heading>{Strings.PROFILE_SCREEN.CONTACT_DETAILS}</Heading>
      <ContactDetails {...profile} />
    </>
  ),
  [ENUM_CONSTANT.MentoringProfile]: MentoringProfile,
  [ENUM_CONSTANT.Notifiations]: (profile) => (
    <>
      <Heading>{Strings.PROFILE_SCREEN.NOIFICATION_PREFERENCES}</Heading>
      <Notifications {...profile} />
    </>
  ),
  [ENUM_CONSTANT.Badges]: () => (
    <>
      <Heading>{Strings.PROFILE_SCREEN.BADGES}</Heading>
      <WeeklyBadgesContainer />
    </>
  ),
  [ENUM_CONSTANT.AccountSetting]: AccountSettings,
};

function AccountSettings() {
  const archived = useAppSelector(isArchived);
  return (
    <View>
      {!archived && (
        <>
          <Heading>{Strings.PROFILE_SCREEN.ACCOUNT_SETTINGS}</Heading>
          <AccountRequests />
        </>
      )}
      <FurtherSettings />
    </View>
  );
}

/** The profile in sections. Unsaved input is kept when the user switches between them. */
export function Sections(profile: Profile) {
  const [open, setOpen] = useState<SectionId>(ENUM_CONSTANT.ContactDetails);
  const { fault } = profile;
  useEffect(() => {
    if (fault) setOpen(ENUM_CONSTANT.ContactDetails);
  }, [fault]);
  const Page = pages[open];
  return (
    <>
      <SectionCards open={open} onOpen={setOpen} />
      <Page {...profile} />
    </>
  );
}
