import { StyleSheet, Text } from "react-native";
import {
  HostedVideo,
  MaybeHtml,
  OutlinedButton,
  PagePicture,
  Placeholder,
  Placeholders,
  RetryLine,
  ScrollPage,
  space,
  typography,
} from "../../components";
import Images from "../../components/Images";
import Picture from "../../components/Picture";
import { pictureAddress } from "../../core/device";
import { isCoordinator } from "../../core/project";
import { useAppDispatch, useAppSelector } from "../../core/state";
import { Strings, useLanguage } from "../../core/texts";
import { goToConversation } from "../../messaging/data";
import type { HomeContent } from "../home/useHomeContent";
import type { LandingPageDocument } from "../records";
import { ConversationsButton } from "./ConversationsButton";
import { knowledgeButtonWidth } from "./KnowledgeButton";
import { getLandingPageData } from "./pageData";

/** The project's page for the user's role. */
export function ProjectPage({ reload, failed, retry }: HomeContent) {
  useLanguage();
  const document = useAppSelector((state) => state.getLandingPageDetailsReducer.landingPageDetails);
  return (
    <ScrollPage {...reload} contentContainerStyle={styles.page}>
      {document || failed ? <Page document={document} /> : <PageToCome />}
      {!document && failed && <RetryLine onPress={retry} />}
    </ScrollPage>
  );
}

function Page({ document }: { document: LandingPageDocument | null }) {
  const forCoordinator = useAppSelector(isCoordinator);
  const { titleData, introData, imageUrl, bodyData, videoUrl } = getLandingPageData(document);
  return (
    <>
      {forCoordinator && (
        <Text role="heading" style={[typography.title, typography.centred, styles.besideButton]}>
          {titleData}
        </Text>
      )}
      {introData ? (
        <MaybeHtml text={introData} style={!forCoordinator && styles.besideButton} />
      ) : (
        <Introduction />
      )}
      {forCoordinator && <ChannelsButton />}
      {videoUrl && <HostedVideo address={videoUrl} label="Landing page video" />}
      {imageUrl && (
        <PagePicture of={pictureAddress(imageUrl, 1280)} label="Landing page image" style={styles.picture} />
      )}
      {bodyData && <MaybeHtml text={bodyData} />}
      {!forCoordinator && <ConversationsButton />}
    </>
  );
}

/** Default text for projects without a page of their own. */
const Introduction = () => (
  <>
    <Picture of={Images.LANDING_PAGE_DEFAULT} style={styles.drawing} />
    <Text style={[typography.heading, typography.centred]}>{Strings.GENERIC_LANDING_PAGE.INTRO}</Text>
  </>
);

/** Placeholder. Has no buttons, which would move when the page arrives. */
const PageToCome = () => (
  <Placeholders>
    <Placeholder height={20} width="70%" />
    <Placeholder height={200} width="85%" />
    <Placeholder height={20} width="85%" />
  </Placeholders>
);

function ChannelsButton() {
  const dispatch = useAppDispatch();
  return (
    <OutlinedButton onPress={() => dispatch(goToConversation("first", { anew: false }))}>
      {Strings.GENERIC_LANDING_PAGE.CHANNEL_BUTTON_TEXT}
    </OutlinedButton>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: "center", paddingVertical: space.l },
  besideButton: { marginHorizontal: knowledgeButtonWidth },
  picture: { width: "85%", maxWidth: 375, maxHeight: 250 },
  // Leaves room for the floating button.
  drawing: { width: "70%", aspectRatio: 3 / 2, maxHeight: 250 },
});
