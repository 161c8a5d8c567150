import { type ComponentRef, type ReactNode, useEffect, useRef } from "react";
import { Keyboard, StyleSheet, View } from "react-native";
import { Container, OutlinedButton, space, useLeadTo, WhenLoaded } from "../../components";
import Colors from "../../components/Colors";
import { Strings } from "../../core/texts";
import { KeyboardAwareScrollView } from "../../platform/views/keyboard";
import { AboutActivity, QuestionBand, QuestionText } from "./ActivityParts";
import type { QuestionView } from "./useQuestion";

/** Layout of a question's page. `children` is the answer. */
export function QuestionShell({
  page,
  busy,
  start,
  children,
}: Pick<QuestionView, "page" | "busy" | "start"> & { children: ReactNode }) {
  const scroll = useRef<ComponentRef<typeof KeyboardAwareScrollView>>(null);
  const top = useRef(0);
  const questionId = page?.run.current_question_id;
  const shown = useRef(questionId);
  const question = useLeadTo(questionId);
  const html = page?.question.text;
  useEffect(() => {
    // After paging, scroll to the question itself, not to the introduction above it.
    if (shown.current !== undefined && questionId !== shown.current) {
      Keyboard.dismiss();
      scroll.current?.scrollTo({ y: top.current, animated: false });
    }
    shown.current = questionId;
  }, [questionId]);
  return (
    <Container fetching={busy && !!page}>
      <WhenLoaded ready={!!page} busy={busy} failed onRetry={start}>
        <QuestionBand {...page?.run} />
        <KeyboardAwareScrollView
          ref={scroll}
          bounces={false}
          keyboardShouldPersistTaps="handled"
          bottomOffset={24}
          contentContainerStyle={styles.content}
        >
          <AboutActivity id={page?.run.activity_id} />
          <View
            style={styles.question}
            onLayout={({ nativeEvent }) => {
              top.current = nativeEvent.layout.y;
            }}
          >
            {/* One element for screen readers, unless it contains links, which couldn't be focused then. */}
            <View ref={question} accessible={!html?.includes("<a ")}>
              <QuestionText html={html} />
            </View>
            {children}
          </View>
        </KeyboardAwareScrollView>
      </WhenLoaded>
    </Container>
  );
}

/** Buttons for the previous and the next question, once this one is answered. */
export function Neighbours({ page, goTo }: Pick<QuestionView, "page" | "goTo">) {
  const { previous_question_id: previous, next_question_id: next } = page?.run ?? {};
  const { PREVIOUS, NEXT } = Strings.ACTIVITIES_SCREEN;
  return (
    <View style={styles.neighbours}>
      {previous && (
        <OutlinedButton onPress={() => goTo(previous)} style={styles.neighbour}>
          {PREVIOUS}
        </OutlinedButton>
      )}
      {next && (
        <OutlinedButton onPress={() => goTo(next)} style={styles.neighbour}>
          {NEXT}
        </OutlinedButton>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: space.l, paddingTop: space.m },
  question: {
    flexGrow: 1,
    gap: space.m,
    padding: space.m,
    backgroundColor: Colors.THREAD_POST_BACKGROUND_COLOR,
  },
  neighbours: { flexDirection: "row", justifyContent: "space-evenly", gap: space.m },
  neighbour: { flex: 1, maxWidth: 240 },
});
