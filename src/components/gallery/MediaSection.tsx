/*
 * Tries out file and photo picking, embedded video pages and the attachment control. Both pick
 * buttons dispatch an action and store its result in the same state, so the line below them names
 * the latest pick.
 */
import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import type { FileData } from "../../core/device";
import { useAppDispatch } from "../../core/state";
import { Button } from "../buttons/Button";
import { hostedPlayerPage, videoFilePage } from "../media/pages";
import { WebViewVideo } from "../media/WebViewVideo";
import { pickFile, pickPicture } from "../picking/pickFile";
import { FileAttachement } from "../shells/FileAttachment";
import { typography } from "../typography";

export function MediaSection() {
  const dispatch = useAppDispatch();
  // Null before the first pick, which leaves nothing after "Picked: ". A pick that results in null
  // replaces the earlier file too, as the result is stored unchecked.
  const [file, setFile] = useState<FileData | null>(null);
  return (
    <>
      <Button onPress={() => dispatch(pickFile("pictures")).then(setFile)}>Picture</Button>
      <Button onPress={() => dispatch(pickPicture("camera", { square: true })).then(setFile)}>
        Square photo
      </Button>
      <Text style={typography.small}>{`Picked: ${file?.filename ?? ""}`}</Text>
      <View style={styles.video}>
        <WebViewVideo html={videoFilePage("https://example.org/a.mp4", "video/mp4")} />
        <WebViewVideo html={hostedPlayerPage("http://example.org/")} />
      </View>
      <FileAttachement />
    </>
  );
}

/**
 * Both web views share this one box, and the minimum height keeps room for them before their
 * content has a size.
 */
const styles = StyleSheet.create({ video: { minHeight: 200 } });
