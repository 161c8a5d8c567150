import { useNavigation } from "@react-navigation/native";
import { useState } from "react";
import { StyleSheet, Switch, Text, View } from "react-native";
import {
  ChoiceBox,
  Form,
  IconButton,
  MainButton,
  space,
  touchSize,
  typography,
  useFields,
} from "../../components";
import { useRecord } from "../../core/lists";
import { showToast } from "../../core/messages";
import { useParams } from "../../core/navigation";
import { projectRecord } from "../../core/project";
import { useAppDispatch, useAppSelector } from "../../core/state";
import { Strings, useLanguage } from "../../core/texts";
import { useWritten } from "../../core/written";
import { spokenName } from "../../platform/views/spokenName";
import { TopicPicker } from "../TopicPicker";
import { type EditorValues, faultOf, neededFields, save, useOf } from "./editorForm";

/** Form to create or edit a topic, to start a thread with its first post, or to rename a thread. */
export function AddTopicOrThread() {
  useLanguage();
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const params = useParams<"AddTopicScreen">();
  const { id = "" } = params;
  const use = useOf(params);
  const isTopic = params.route === "topics";
  const changedId = params.canUpdate ? id : undefined;
  const topic = useRecord("topics", isTopic ? changedId : undefined)?.attributes;
  const thread = useRecord("threads", isTopic ? undefined : changedId)?.attributes;
  const before = topic ?? thread;
  const project = useAppSelector(projectRecord)?.id;
  // One draft per project, as the topics differ.
  const written = useWritten<EditorValues>(`${use} ${project} ${id}`, {
    topicId: use === "addThreadToTopic" ? id : "",
    name: before?.name ?? "",
    text: before?.description ?? "",
    isActive: topic?.is_active ?? false,
  });
  const { values, change } = written;
  const { field, refuse } = useFields(values);

  async function submit() {
    const fault = faultOf(use, values);
    if (fault) return refuse(fault);
    const done = await written.send(() => dispatch(save(use, id, values)));
    // The user may have gone back while the request was pending.
    if (navigation.isFocused()) navigation.goBack();
    showToast(done, { long: true });
  }

  const { ENTER_TOPIC, ENTER_THREAD, ENTER_DESCRIPTION, ENTER_POST, UPDATE, SUBMIT } =
    Strings.COMMUNITIES_SCREEN;
  return (
    <Form fetching={written.isSending}>
      <View style={styles.page}>
        {(use === "addThread" || use === "addThreadToTopic") && (
          <TopicField
            {...field("topicId")}
            topicId={values.topicId}
            onChange={use === "addThread" ? (topicId) => change({ topicId }) : undefined}
          />
        )}
        {use === "editTopic" && (
          <ActiveSwitch isActive={values.isActive} onChange={(isActive) => change({ isActive })} />
        )}
        <IconButton
          {...field("name")}
          icon="sticky-note-o"
          {...written.typed("name")}
          placeholder={isTopic ? ENTER_TOPIC : ENTER_THREAD}
          maxLength={isTopic ? 50 : 100}
          autoCapitalize="sentences"
          multiline
        />
        {neededFields[use].text && (
          <IconButton
            {...field("text")}
            icon="comment-o"
            {...written.typed("text")}
            placeholder={isTopic ? ENTER_DESCRIPTION : ENTER_POST}
            maxLength={10_000}
            autoCapitalize="sentences"
            multiline
            style={styles.text}
          />
        )}
        <MainButton onPress={submit}>{params.canUpdate ? UPDATE : SUBMIT}</MainButton>
      </View>
    </Form>
  );
}

interface TopicFieldProps extends ReturnType<ReturnType<typeof useFields>["field"]> {
  topicId: string;
  /** Missing: the topic can't be changed. */
  onChange?: (id: string) => void;
}

function TopicField({ topicId, onChange, ...field }: TopicFieldProps) {
  const [isOpen, setOpen] = useState(false);
  const { SELECT_TOPIC } = Strings.COMMUNITIES_SCREEN;
  return (
    <View>
      <ChoiceBox
        {...field}
        icon="tag"
        label={SELECT_TOPIC}
        placeholder={SELECT_TOPIC}
        chosen={useRecord("topics", topicId)?.attributes?.name}
        onPress={onChange && (() => setOpen(true))}
      />
      {isOpen && (
        <TopicPicker
          one
          chosen={topicId ? [topicId] : []}
          onChange={([id = ""]) => onChange?.(id)}
          onClose={() => setOpen(false)}
        />
      )}
    </View>
  );
}

function ActiveSwitch({ isActive, onChange }: { isActive: boolean; onChange: (isActive: boolean) => void }) {
  const { ACTIVE_TOPIC } = Strings.FORUM;
  return (
    <View style={styles.line}>
      <Text style={typography.body}>{ACTIVE_TOPIC}</Text>
      <Switch {...spokenName(ACTIVE_TOPIC)} value={isActive} onValueChange={onChange} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: space.m, padding: space.m },
  text: { minHeight: 150 },
  line: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    minHeight: touchSize,
  },
});
