import { useNavigation } from "@react-navigation/native";
import { type ComponentRef, useEffect, useRef, useState } from "react";
import { Keyboard, ScrollView, StyleSheet, View } from "react-native";
import {
  Container,
  IsOnItsWay,
  MomentPage,
  ProgressBar,
  Spinner,
  useLeadTo,
  WhenLoaded,
} from "../../components";
import { ShownPage } from "../../components/buttons/usePress";
import Colors from "../../components/Colors";
import Images from "../../components/Images";
import { showToast } from "../../core/messages";
import { resetStackAndNavigate, useBackPress, useInsteadOfBack, useParams } from "../../core/navigation";
import { membership } from "../../core/project";
import { useSingleRun } from "../../core/running";
import { useAppSelector } from "../../core/state";
import { Strings, useLanguage } from "../../core/texts";
import { KeyboardAvoidingView } from "../../platform/views/keyboard";
import { faultIn } from "../mentorForm/answers";
import { useMentorForm } from "../mentorForm/useMentorForm";
import { Footer } from "./Footer";
import { PageMotion } from "./PageMotion";
import { QuestionPage } from "./QuestionPage";

/** The mentor's matching profile in automated programmes, with one question per page. */
export function MentorQuestionScreenAutomation() {
  useLanguage();
  const [isDone, setDone] = useState(false);
  return <Container>{isDone ? <ThankYou /> : <Questionnaire onDone={() => setDone(true)} />}</Container>;
}

function Questionnaire({ onDone }: { onDone: () => void }) {
  const { goBack } = useNavigation();
  const form = useMentorForm({ isPaged: true });
  const { questions, answers, isSaving } = form;
  // The form may have become shorter since the position was saved.
  const place = Math.min(form.reached, questions.length - 1);
  const [faults, setFaults] = useState<Record<string, string | undefined>>({});
  const scroll = useRef<ComponentRef<typeof ScrollView>>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each page begins at its top
  useEffect(() => scroll.current?.scrollTo({ y: 0 }), [place]);
  const [refusals, setRefusals] = useState(0);
  // Scrolls to the error message after it has been rendered, as it makes the page longer.
  useEffect(() => {
    if (refusals > 0) scroll.current?.scrollToEnd();
  }, [refusals]);
  const [footHeight, setFootHeight] = useState(0);

  const heading = useLeadTo(form.isReady ? place : undefined);

  const question = questions[place];
  const isLast = place === questions.length - 1;
  const [submit] = useSingleRun(async () => {
    if (!(await form.save({ forReview: true }))) return;
    showToast(Strings.TOAST_MESSAGES.MENTOR_MATCHING_PROFILE, { long: true });
    onDone();
  });
  const next = () => {
    if (!question) return;
    const fault = faultIn(question, answers);
    setFaults({ ...faults, [question.id]: fault });
    if (fault) {
      Keyboard.dismiss();
      setRefusals(refusals + 1);
    } else if (isLast) submit();
    else form.goTo(place + 1);
  };
  const back = () => form.goTo(place - 1);
  useBackPress(() => {
    if (isSaving) return true;
    if (place > 0) back();
    else goBack();
    return true;
  });

  const { OK, SUBMIT } = Strings.CODE_OF_CONDUCT;
  const last = form.isSubmitted ? Strings.GENERIC_LANDING_PAGE.UPDATE_PROFILE_INFO : SUBMIT;
  return (
    <WhenLoaded ready={form.isReady} busy={form.loading} failed={form.failed} onRetry={form.load}>
      <ProgressBar
        progress={place / questions.length}
        label={Strings.MATCHING_NOTICES.SPOKEN.PROGRESS}
        color={Colors.LOGO}
        style={styles.progress}
      />
      <KeyboardAvoidingView behavior="padding" automaticOffset style={styles.whole}>
        <View style={styles.whole}>
          <ScrollView
            ref={scroll}
            keyboardShouldPersistTaps="handled"
            tabIndex={0}
            contentContainerStyle={{ paddingBottom: footHeight }}
          >
            {question && (
              <PageMotion page={place}>
                <IsOnItsWay value={isSaving}>
                  <QuestionPage
                    heading={heading}
                    number={place + 1}
                    question={question}
                    answers={answers}
                    onChange={form.change}
                    fault={faults[question.id]}
                  />
                </IsOnItsWay>
              </PageMotion>
            )}
          </ScrollView>
          <View style={styles.foot} onLayout={({ nativeEvent }) => setFootHeight(nativeEvent.layout.height)}>
            <ShownPage value={place}>
              <Footer title={isLast ? last : OK} onNext={next} onBack={place > 0 ? back : undefined} />
            </ShownPage>
          </View>
        </View>
      </KeyboardAvoidingView>
      <Spinner animating={isSaving} />
    </WhenLoaded>
  );
}

/** Shown after submitting, before the dashboard's introduction or home. */
function ThankYou() {
  const { fromLandingPage } = useParams<"MentorQuestionScreenAutomation">();
  const hasSlides = useAppSelector(membership)?.attributes?.automation_dashboard_slides === true;
  const close = () =>
    resetStackAndNavigate(fromLandingPage && hasSlides ? "DashboardSliderStackMentor" : "DrawerNavigator");
  useInsteadOfBack(close);
  return (
    <>
      <MomentPage
        title={Strings.CODE_OF_CONDUCT.THANKS_FOR_COMPLETING_YOUR_MENTOR_PROFILE}
        picture={Images.introSlideImages[6]}
      />
      <Footer title={Strings.APP_NOTICES.SPOKEN.CLOSE} onNext={close} />
    </>
  );
}

const styles = StyleSheet.create({
  whole: { flex: 1 },
  foot: { position: "absolute", right: 0, bottom: 0, left: 0 },
  progress: { height: 4, borderRadius: 0 },
});
