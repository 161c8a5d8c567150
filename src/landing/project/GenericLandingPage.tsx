import { useMemo } from "react";
import { StyleSheet, Text } from "react-native";
import { Icon, Placeholder, Placeholders, RetryLine, ScrollPage, space, typography } from "../../components";
import Colors from "../../components/Colors";
import Images from "../../components/Images";
import Picture from "../../components/Picture";
import { pictureAddress } from "../../core/device";
import { getRandomNumber } from "../../core/formatting";
import { firstRecord } from "../../core/http";
import { person } from "../../core/project";
import { useAppSelector } from "../../core/state";
import { Strings, useLanguage } from "../../core/texts";
import type { HomeContent } from "../home/useHomeContent";
import type { GenericPage } from "../records";
import { ConversationsButton } from "./ConversationsButton";
import { knowledgeButtonWidth } from "./KnowledgeButton";

/** Home screen for projects without a page of their own: a greeting, a quote and a tip. */
export function GenericLandingPage({ reload, isLoaded, failed, retry }: HomeContent) {
  useLanguage();
  const document = useAppSelector((state) => state.getGenericPageDetailsReducer.genericPageDetails);
  const page = firstRecord(document)?.attributes;
  return (
    <ScrollPage {...reload} contentContainerStyle={styles.page}>
      <Greeting>{page?.greeting}</Greeting>
      {page ? (
        <Thought {...page} />
      ) : isLoaded || failed ? (
        <Introduction retry={failed ? retry : undefined} />
      ) : (
        <ThoughtToCome />
      )}
    </ScrollPage>
  );
}

function Greeting({ children }: { children?: string }) {
  const firstName = useAppSelector((state) => person(state)?.attributes?.first_name) ?? "";
  return (
    <Text role="heading" style={[typography.heading, typography.centred, styles.greeting]}>
      {`${Strings.GENERIC_LANDING_PAGE.HELLO} ${firstName}, `}
      <Text style={typography.body}>{children}</Text>
    </Text>
  );
}

function Thought({ title, quote, top_tip, image_id }: Partial<GenericPage>) {
  // A new random picture for each new tip.
  const tipPicture = useMemo(() => top_tip && Images.top_tipImages[getRandomNumber(1, 10)], [top_tip]);
  if (!title || !quote || !top_tip) return null;
  return (
    <>
      <Picture
        of={pictureAddress(image_id, 500)}
        otherwise={Images.ANONYMOUS_USER}
        label="mentee image"
        fit="cover"
        style={styles.picture}
      />
      <Text style={[typography.heading, typography.centred]}>{title}</Text>
      <Icon set="awesome" name="quote-left" size={28} color={Colors.LOGO} />
      <Text style={[typography.body, typography.centred]}>{quote}</Text>
      <Picture of={tipPicture || null} label="top tip image" style={styles.tip} />
      <Text style={[typography.strong, typography.centred]}>{Strings.GENERIC_LANDING_PAGE.TOP_TIP}</Text>
      <Text style={[typography.body, typography.centred]}>{top_tip}</Text>
      <ConversationsButton />
    </>
  );
}

/** `retry`: set when the content couldn't be loaded. */
const Introduction = ({ retry }: { retry: (() => void) | undefined }) => (
  <>
    <Text style={[typography.body, typography.centred]}>{Strings.GENERIC_LANDING_PAGE.INTRO}</Text>
    <ConversationsButton />
    {retry && <RetryLine onPress={retry} />}
  </>
);

/** Placeholder. Has no button, which would move when the content arrives. */
const ThoughtToCome = () => (
  <Placeholders>
    <Placeholder height={140} width={140} corner={70} />
    <Placeholder height={20} width="60%" />
    <Placeholder height={20} width="80%" />
    <Placeholder height={160} width={160} />
  </Placeholders>
);

const styles = StyleSheet.create({
  page: { alignItems: "center", paddingVertical: space.l, gap: space.m },
  greeting: { marginHorizontal: knowledgeButtonWidth },
  picture: { width: 140, height: 140, borderRadius: 70, backgroundColor: Colors.IMAGE_BACKGROUND_COLOR },
  tip: { width: 160, height: 160 },
});
