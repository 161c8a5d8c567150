import { StackActions, useNavigation } from "@react-navigation/native";
import { StyleSheet, View } from "react-native";
import {
  AttachmentRow,
  Form,
  MainButton,
  OutlinedButton,
  pickFile,
  space,
  useFields,
  WritingArea,
} from "../../components";
import type { FileData } from "../../core/device";
import { useRecord } from "../../core/lists";
import { showToast } from "../../core/messages";
import { useParams } from "../../core/navigation";
import { useAppDispatch } from "../../core/state";
import { Strings, useLanguage } from "../../core/texts";
import { useWritten } from "../../core/written";
import { getThreadsData } from "../posts";
import { attempt } from "../rights";
import { sendPost } from "./sendPost";

const longest = 10_000;

interface Writing {
  text: string;
  picture: FileData | null;
}

/** Form to write or edit a post. The draft is kept until the server has accepted it. */
export function QuickPost() {
  useLanguage();
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { id = "", slug = "", postId } = useParams<"QuickPost">();
  const post = useRecord("posts", postId)?.attributes;
  const written = useWritten<Writing>(postId ? `change of post ${postId}` : `post in ${id}`, {
    text: post?.content ?? "",
    picture: null,
  });
  const { picture } = written.values;
  const { field, refuse } = useFields(written.values);

  async function choosePicture() {
    const chosen = await dispatch(pickFile("pictures"));
    if (chosen) written.change({ picture: chosen });
  }

  async function submit() {
    const content = written.values.text.trim();
    if (!content) return refuse({ field: "text", text: Strings.VALIDATION_MESSAGES.ENTER_SOME_POST_CONTENT });
    const sent = await written.send(() =>
      dispatch(sendPost({ threadId: id, postId, content, picture, attachments: post?.attachments })),
    );
    const { QUICK_POST_TOAST_MESSAGE, POST_UPDATED_SUCCESSFULLY, POST_ADDED_SUCCESSFULLY } =
      Strings.TOAST_MESSAGES;
    const done = postId ? POST_UPDATED_SUCCESSFULLY : POST_ADDED_SUCCESSFULLY;
    showToast(sent?.attributes?.state === "pending" ? QUICK_POST_TOAST_MESSAGE : done, { long: true });
    dispatch(getThreadsData(slug));
    // The user may have gone back while the request was pending.
    if (!navigation.isFocused()) return;
    if (postId) navigation.goBack();
    // `popTo` returns to the thread if it is open below, and opens it otherwise.
    else navigation.dispatch(StackActions.popTo("ThreadPost", { slug, written: sent?.id }));
  }

  const { ENTER_POST, UPLOAD_IMAGE, UPDATE, SUBMIT } = Strings.COMMUNITIES_SCREEN;
  return (
    <Form fetching={written.isSending}>
      <View style={styles.page}>
        <View>
          <WritingArea
            {...field("text")}
            {...written.typed("text")}
            placeholder={ENTER_POST}
            maxLength={longest}
            autoFocus={!postId}
            style={styles.text}
          />
        </View>
        {picture && <AttachmentRow file={picture} onRemove={() => written.change({ picture: null })} />}
        <OutlinedButton onPress={() => dispatch(attempt("sendPost", choosePicture))}>
          {UPLOAD_IMAGE}
        </OutlinedButton>
        <MainButton onPress={() => dispatch(attempt("sendPost", submit))}>
          {postId ? UPDATE : SUBMIT}
        </MainButton>
      </View>
    </Form>
  );
}

const styles = StyleSheet.create({ page: { gap: space.m, padding: space.m }, text: { minHeight: 220 } });
