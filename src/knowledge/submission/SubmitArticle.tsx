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
import type { Resource } from "../../core/http";
import { useList } from "../../core/lists";
import { agreesToLose } from "../../core/messages";
import { navigationRef, useParams, useSetParams } from "../../core/navigation";
import { useAppDispatch } from "../../core/state";
import { Strings, useLanguage } from "../../core/texts";
import type { Category } from "../records";
import { CategoryFields } from "./CategoryFields";
import { type DraftSection, emptySection, isSectionWritten, isWritten, withSection } from "./draft";
import { getCategoriesPayload } from "./ownArticles";
import { PictureField } from "./PictureField";
import { SectionComponent } from "./SectionComponent";
import { sendArticle } from "./sendArticle";
import { type OpenArticle, useArticleDraft } from "./useArticleDraft";

/** Form for a new article, or for editing one that still waits for its review. */
export function SubmitArticle() {
  useLanguage();
  const categories = useList(getCategoriesPayload);
  const id = useParams<"SubmitArticle">().edited?.id;
  if (!categories.isKnown) {
    return (
      <Container>
        <NoRows list={categories} />
      </Container>
    );
  }
  return <Article key={id} id={id} categories={categories.rows} />;
}

interface ArticleProps {
  id: string | undefined;
  categories: readonly Resource<Category>[];
}

function Article({ id, categories }: ArticleProps) {
  const article = useArticleDraft(id);
  const setParams = useSetParams<"SubmitArticle">();
  const begin = () => {
    setParams({ edited: undefined });
    article.begin();
  };
  if (article.state === "ready")
    return (
      <ArticleForm {...article} key={article.key} begin={begin}>
        <CategoryFields categories={categories} draft={article.values} change={article.change} />
      </ArticleForm>
    );
  return (
    <Container>
      {article.state === "failed" ? (
        <FailedView onRetry={article.load}>
          <OutlinedButton onPress={begin}>{Strings.KNOWLEDGE.NEW_ARTICLE}</OutlinedButton>
        </FailedView>
      ) : (
        <BusyView />
      )}
    </Container>
  );
}

interface ArticleFormProps extends OpenArticle {
  /** The category fields. */
  children: ReactNode;
}

function ArticleForm({ values: draft, change, isSending, children, ...article }: ArticleFormProps) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { field, refuse } = useFields({ title: draft.title });
  const submit = async () => {
    if (!isWritten(draft)) return refuse({ field: "title", text: Strings.KNOWLEDGE.EMPTY_ARTICLE });
    await article.send(() => dispatch(sendArticle(draft, change)));
    // The user may have left the form or opened another article meanwhile.
    if (!article.isHere()) return;
    article.begin();
    if (!navigation.isFocused()) return;
    navigationRef.navigate("ViewMyArticle");
  };
  const cancel = async () => {
    if (article.isChanged && isWritten(draft) && !(await agreesToLose(Strings.KNOWLEDGE.LOSE_DRAFT))) return;
    article.discard();
    navigation.goBack();
  };
  const addSection = () => change((held) => ({ sections: [...held.sections, emptySection()] }));
  const removeSection = async (removed: DraftSection) => {
    if (isSectionWritten(removed) && !(await agreesToLose(Strings.KNOWLEDGE.LOSE_SECTION))) return;
    change((held) => ({ sections: held.sections.filter(({ key }) => key !== removed.key) }));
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
            {...article.typed("title")}
            placeholder={ARTICLE_TITLE}
            style={styles.title}
          />
        </View>
        <PictureField picture={draft.cover} onChange={(cover) => change({ cover })} label={ARTICLE_PICTURE} />
        <View style={styles.part}>
          <Text style={typography.heading}>{INTRODUCTION}</Text>
          <WritingArea
            value={draft.intro.text}
            onChangeText={(text) => change({ intro: { text } })}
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
          <OutlinedButton onPress={cancel} style={styles.button}>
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
