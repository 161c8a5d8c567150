import { useNavigation } from "@react-navigation/native";
import type { ReactNode } from "react";
import { StyleSheet, Text, View } from "react-native";
import {
  BusyView,
  Container,
  FailedView,
  Form,
  MainButton,
  NoRows,
  OutlinedButton,
  space,
  typography,
  useFields,
  WritingArea,
} from "../../components";
import { useList } from "../../core/lists";
import { agreesToLose } from "../../core/messages";
import { navigationRef } from "../../core/navigation";
import { useSingleRun } from "../../core/running";
import { useAppDispatch } from "../../core/state";
import { Strings, useLanguage } from "../../core/texts";
import { CategoryFields } from "./CategoryFields";
import {
  type Draft,
  type DraftSection,
  emptySection,
  isSectionWritten,
  isWritten,
  withSection,
} from "./draft";
import { getCategoriesPayload } from "./ownArticles";
import { PictureField } from "./PictureField";
import { SectionComponent } from "./SectionComponent";
import { sendArticle } from "./sendArticle";
import { useArticleDraft } from "./useArticleDraft";

/** Where the user writes an article for the knowledge base, or reworks one that still waits for its review. */
export function SubmitArticle() {
  useLanguage();
  const categories = useList(getCategoriesPayload);
  const { draft, change, clear, loading, load, key } = useArticleDraft();
  if (!categories.isKnown) {
    return (
      <Container>
        <NoRows list={categories} />
      </Container>
    );
  }
  if (loading) {
    return (
      <Container>
        {loading.failed ? (
          <FailedView onRetry={() => load(loading.id)}>
            <OutlinedButton onPress={clear}>{Strings.KNOWLEDGE.NEW_ARTICLE}</OutlinedButton>
          </FailedView>
        ) : (
          <BusyView />
        )}
      </Container>
    );
  }
  return (
    <ArticleForm key={key} draft={draft} change={change} clear={clear}>
      <CategoryFields categories={categories.rows} draft={draft} change={change} />
    </ArticleForm>
  );
}

interface ArticleFormProps {
  draft: Draft;
  change: (how: (draft: Draft) => Draft) => void;
  clear: () => void;
  /** Where it is filed. */
  children: ReactNode;
}

function ArticleForm({ draft, change, clear, children }: ArticleFormProps) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { field, refuse } = useFields({ title: draft.title });
  const [submit, isSending] = useSingleRun(async () => {
    if (!isWritten(draft)) return refuse({ field: "title", text: Strings.KNOWLEDGE.EMPTY_ARTICLE });
    await dispatch(sendArticle(draft, change));
    clear();
    // The user may have gone back already.
    if (navigation.isFocused()) navigationRef.navigate("ViewMyArticle");
  });
  const set = (changes: Partial<Draft>) => change((held) => ({ ...held, ...changes }));
  const addSection = () => change((held) => ({ ...held, sections: [...held.sections, emptySection()] }));
  const removeSection = async (removed: DraftSection) => {
    if (isSectionWritten(removed) && !(await agreesToLose(Strings.KNOWLEDGE.LOSE_SECTION))) return;
    change((held) => ({ ...held, sections: held.sections.filter(({ key }) => key !== removed.key) }));
  };
  const { ARTICLE_TITLE, PLACEHOLDER_TEXT, ADD_SECTION, CANCEL, UPDATE, SUBMIT } =
    Strings.SUBMIT_ARTICLE_SCREEN;
  const { ARTICLE_PICTURE, INTRODUCTION } = Strings.KNOWLEDGE;
  return (
    <Form fetching={isSending}>
      <View style={styles.page}>
        {children}
        <View>
          <WritingArea
            {...field("title")}
            value={draft.title}
            onChangeText={(title) => set({ title })}
            placeholder={ARTICLE_TITLE}
            style={styles.title}
          />
        </View>
        <PictureField picture={draft.cover} onChange={(cover) => set({ cover })} label={ARTICLE_PICTURE} />
        <View style={styles.part}>
          <Text style={typography.heading}>{INTRODUCTION}</Text>
          <WritingArea
            value={draft.intro.text}
            onChangeText={(text) => set({ intro: { text } })}
            placeholder={PLACEHOLDER_TEXT}
            aria-label={INTRODUCTION}
          />
        </View>
        {draft.sections.map((section, index) => (
          <SectionComponent
            key={section.key}
            section={section}
            place={index + 1}
            onChange={(changes) =>
              change((held) => withSection(held, section.key, { ...changes, isSent: false }))
            }
            onRemove={() => removeSection(section)}
            onAdd={addSection}
          />
        ))}
        {draft.sections.length === 0 && <OutlinedButton onPress={addSection}>{ADD_SECTION}</OutlinedButton>}
        <View style={styles.end}>
          <OutlinedButton onPress={() => navigation.goBack()} style={styles.button}>
            {CANCEL}
          </OutlinedButton>
          <MainButton onPress={submit} busy={isSending} style={styles.button}>
            {draft.isEdited ? UPDATE : SUBMIT}
          </MainButton>
        </View>
      </View>
    </Form>
  );
}

const styles = StyleSheet.create({
  page: { gap: space.m, padding: space.m },
  title: { minHeight: 50 },
  part: { gap: space.s },
  end: { flexDirection: "row", flexWrap: "wrap", gap: space.m },
  button: { flexGrow: 1 },
});
